/**
 * Replaces the class that tells React the final style of a native animation. Animations in JavaScript update React all
 * along.
 */
export const PropsRegistryGarbageCollector = {registerView() {}, unregisterView() {}};
