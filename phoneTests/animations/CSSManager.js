/**
 * Replaces the animation library's class for native CSS transitions. In the phone tests, new styles apply immediately,
 * without a transition.
 */
export default class CSSManager {
  update() {}
  unmountCleanup() {}
}
