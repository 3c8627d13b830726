/** Runs in a page: its first position comes as late as a phone finds one. */
export function delayFirstPosition(ms: number): void {
  // Only safe pages have it.
  if (!('Geolocation' in window)) return;
  // A test may put a clock of its own in the place of the page's.
  const {setTimeout} = window;
  const {getCurrentPosition, watchPosition} = Geolocation.prototype;
  let search: Promise<unknown> | undefined;
  const delayCallback =
    (callback: PositionCallback): PositionCallback =>
    position => {
      search ??= new Promise(resolve => setTimeout(resolve, ms));
      void search.then(() => callback(position));
    };
  Geolocation.prototype.getCurrentPosition = function (callback, ...others) {
    getCurrentPosition.call(this, delayCallback(callback), ...others);
  };
  Geolocation.prototype.watchPosition = function (callback, ...others) {
    return watchPosition.call(this, delayCallback(callback), ...others);
  };
}
