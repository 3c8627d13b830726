/**
 * Replaces the class that passes the final style of a native animation to React. The phone tests animate in JavaScript,
 * so they don't need it.
 */
export const PropsRegistryGarbageCollector = {registerView() {}, unregisterView() {}};
