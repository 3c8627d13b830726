import type {Page} from '@playwright/test';

interface MapWatch {
  /** Runs the change and gives the milliseconds until the map on screen shows the colour at the pixel. */
  time(change: () => void, pixel: {x: number; y: number}, color: number[]): Promise<number>;
  /** Runs the change and counts what the page does in the second after it. */
  count(change: () => void): Promise<{draws: number; longTasks: number}>;
}

declare global {
  var mapWatch: MapWatch;
}

/** Reads the map's pixels right after each frame, in the app and in a bare page alike. */
export async function watchMap(page: Page) {
  // The script runner wraps named functions in a call that pages do not know.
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

    globalThis.mapWatch = {
      time(change, {x, y}, wanted) {
        const color = new Uint8Array(4);
        const start = performance.now();
        return new Promise(resolve => {
          afterFrame = () => {
            const gl = document.querySelector<HTMLCanvasElement>('.maplibregl-canvas')?.getContext('webgl2');
            gl?.readPixels(x, gl.drawingBufferHeight - y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, color);
            // Between two frames the buffer is empty, and matches nothing.
            if (!wanted.every((value, index) => Math.abs(value - color[index]!) < 40)) return;
            afterFrame = () => undefined;
            resolve(performance.now() - start);
          };
          change();
        });
      },
      async count(change) {
        let longTasks = 0;
        const observer = new PerformanceObserver(list => (longTasks += list.getEntries().length));
        observer.observe({entryTypes: ['longtask']});
        draws = 0;
        change();
        await new Promise(resolve => setTimeout(resolve, 1000));
        observer.disconnect();
        return {draws, longTasks};
      },
    };
  });
}
