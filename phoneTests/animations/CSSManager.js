/** Moves a view's style to a new one by itself. Here it has the new one at once, which React gives it. */
export default class CSSManager {
  update() {}
  unmountCleanup() {}
}
