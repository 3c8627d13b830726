/**
 * Replaces the class that passes the final style of a native animation to React. The phone tests animate in JavaScript,
 * so they have no native styles to pass.
 */
export const PropsRegistryGarbageCollector = {registerView() {}, unregisterView() {}};
