/** Runs in a page: its first position comes as late as a phone finds one. */
export function delayFirstPosition(ms: number): void {
  // Only safe pages have it.
  if (!('Geolocation' in window)) return;
  // A test may put a clock of its own in the place of the page's.
  const {setTimeout} = window;
  const {getCurrentPosition, watchPosition} = Geolocation.prototype;
  let search: Promise<unknown> | undefined;
  const tellLater =
    (tell: PositionCallback): PositionCallback =>
    position => {
      search ??= new Promise(resolve => setTimeout(resolve, ms));
      void search.then(() => tell(position));
    };
  Geolocation.prototype.getCurrentPosition = function (tell, ...others) {
    getCurrentPosition.call(this, tellLater(tell), ...others);
  };
  Geolocation.prototype.watchPosition = function (tell, ...others) {
    return watchPosition.call(this, tellLater(tell), ...others);
  };
}
