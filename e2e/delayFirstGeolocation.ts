/**
 * Delays the first position by `ms` to simulate the time that a phone needs to determine its position. Runs inside the
 * page.
 */
export function delayFirstGeolocation(ms: number): void {
  // Browsers only provide the Geolocation API on secure pages.
  if (!('Geolocation' in window)) return;
  // Keep a reference to the real `setTimeout`, because a test may install a fake clock later.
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
