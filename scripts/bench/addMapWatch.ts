import type {Page} from '@playwright/test';

interface MapWatch {
  /** When the last vehicle list was received, as a `performance.now()` timestamp in milliseconds. */
  listLoadedAt: number;
  /** Waits until the pixel on the map has this color. Returns the `performance.now()` timestamp of that moment. */
  waitUntilDrawn(pixel: {x: number; y: number}, color: number[]): Promise<number>;
  /** Runs `change` and measures how long it takes until the pixel on the map has this color, in milliseconds. */
  time(change: () => void, pixel: {x: number; y: number}, color: number[]): Promise<number>;
  /**
   * Counts the map's draw calls and the page's DOM changes in the next `duration` milliseconds. Also returns the
   * durations of all tasks that took more than 50 ms.
   */
  count(duration: number): Promise<{draws: number; changes: number; longTasks: number[]}>;
  /** Presses the map and measures how long it takes until the element with this test ID is visible, in milliseconds. */
  press(pixel: {x: number; y: number}, testId: string): Promise<number>;
  /**
   * Pans or zooms the map as a worker would. Returns the duration of each frame and the average number of draw calls
   * per frame.
   */
  move(kind: 'pan' | 'zoom'): Promise<{frames: number[]; longTasks: number[]; draws: number}>;
}

declare global {
  var mapWatch: MapWatch;
}

/**
 * Adds `mapWatch` to a page, which can be the app or a page with only the map library. `mapWatch` reads the map's
 * pixels right after each frame.
 */
export async function addMapWatch(page: Page) {
  // tsx wraps named functions in calls to its helper `__name`. The page doesn't have this helper, so define one.
  await page.addInitScript('globalThis.__name = value => value');
  await page.addInitScript(() => {
    let afterFrame = () => undefined as void;
    let draws = 0;
    const request = window.requestAnimationFrame.bind(window);
    window.requestAnimationFrame = callback =>
      request(time => {
        callback(time);
        afterFrame();
      });
    for (const method of ['drawElements', 'drawArrays'] as const) {
      const draw = WebGL2RenderingContext.prototype[method] as (...args: unknown[]) => void;
      WebGL2RenderingContext.prototype[method] = function (this: WebGL2RenderingContext, ...args: unknown[]) {
        draws += 1;
        return draw.apply(this, args);
      } as never;
    }
    const readText = Response.prototype.text;
    Response.prototype.text = async function () {
      const text = await readText.call(this);
      if (this.url.includes('/charger/getVehiclesByCity')) mapWatch.listLoadedAt = performance.now();
      return text;
    };

    const seen = new Uint8Array(4);
    const shows = ({x, y}: {x: number; y: number}, color: number[]) => {
      const gl = document.querySelector<HTMLCanvasElement>('.maplibregl-canvas')?.getContext('webgl2');
      gl?.readPixels(x, gl.drawingBufferHeight - y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, seen);
      // Reading the pixel only works right after a frame. Between frames, the buffer is empty and matches no color.
      return color.every((value, index) => Math.abs(value - seen[index]!) < 40);
    };

    globalThis.mapWatch = {
      listLoadedAt: 0,
      waitUntilDrawn: (pixel, color) =>
        new Promise(resolve => {
          afterFrame = () => {
            if (!shows(pixel, color)) return;
            afterFrame = () => undefined;
            resolve(performance.now());
          };
        }),
      async time(change, pixel, color) {
        const drawn = mapWatch.waitUntilDrawn(pixel, color);
        const start = performance.now();
        change();
        return (await drawn) - start;
      },
      async count(duration) {
        const longTasks: number[] = [];
        let changes = 0;
        const tasks = new PerformanceObserver(list =>
          longTasks.push(...list.getEntries().map(entry => entry.duration)),
        );
        const tree = new MutationObserver(records => (changes += records.length));
        tasks.observe({entryTypes: ['longtask']});
        tree.observe(document, {subtree: true, childList: true, attributes: true, characterData: true});
        draws = 0;
        await new Promise(resolve => setTimeout(resolve, duration));
        tasks.disconnect();
        tree.disconnect();
        return {draws, changes, longTasks};
      },
      async press({x: clientX, y: clientY}, testId) {
        const canvas = document.querySelector('.maplibregl-canvas')!;
        const start = performance.now();
        for (const type of ['mousedown', 'mouseup', 'click'])
          canvas.dispatchEvent(new MouseEvent(type, {clientX, clientY, bubbles: true}));
        for (;;) {
          const time = await new Promise<number>(resolve => request(resolve));
          const place = document.querySelector(`[data-testid="${testId}"]`)?.getBoundingClientRect();
          if (place?.height && place.bottom <= innerHeight) return time - start;
        }
      },
      async move(kind) {
        const canvas = document.querySelector('.maplibregl-canvas')!;
        draws = 0;
        const frames: number[] = [];
        const longTasks: number[] = [];
        const tasks = new PerformanceObserver(list =>
          longTasks.push(...list.getEntries().map(entry => entry.duration)),
        );
        tasks.observe({entryTypes: ['longtask']});
        const nextFrame = () => new Promise<number>(resolve => request(resolve));
        const steps = 60;
        const position = (step: number) => ({
          clientX: 206 + 150 * Math.sin((2 * Math.PI * step) / steps),
          clientY: 246 + (500 * step) / steps,
        });
        const send = (type: string, step: number) =>
          canvas.dispatchEvent(
            new MouseEvent(type, {...position(step), bubbles: true, buttons: type === 'mouseup' ? 0 : 1}),
          );
        if (kind === 'pan') send('mousedown', 0);
        let last = await nextFrame();
        for (let step = 1; step <= steps; step += 1) {
          if (kind === 'pan') send('mousemove', step);
          else {
            // Zoom out by two levels, then back in.
            const deltaY = step <= steps / 2 ? 12 : -12;
            canvas.dispatchEvent(new WheelEvent('wheel', {...position(0), deltaY, bubbles: true, cancelable: true}));
          }
          const now = await nextFrame();
          frames.push(now - last);
          last = now;
        }
        if (kind === 'pan') send('mouseup', steps);
        tasks.disconnect();
        return {frames, longTasks, draws: draws / steps};
      },
    };
  });
}
