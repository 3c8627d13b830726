/** Tells React how a native animation has ended. One in JavaScript has told it all along. */
export const PropsRegistryGarbageCollector = {registerView() {}, unregisterView() {}};
