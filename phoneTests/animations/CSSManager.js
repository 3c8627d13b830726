/**
 * Replaces the animation library's class for native CSS transitions. In these tests, React applies the new style at
 * once.
 */
export default class CSSManager {
  update() {}
  unmountCleanup() {}
}
