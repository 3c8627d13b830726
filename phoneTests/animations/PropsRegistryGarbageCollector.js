/**
 * Replaces the class that tells React the final style of a native animation. Animations in JavaScript don't need it.
 */
export const PropsRegistryGarbageCollector = {registerView() {}, unregisterView() {}};
