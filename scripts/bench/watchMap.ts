import type {Page} from '@playwright/test';

interface MapWatch {
  /** When the last vehicle list had arrived. */
  answeredAt: number;
  /** Gives the time at which the map on screen shows the colour at the pixel. */
  untilDrawn(pixel: {x: number; y: number}, color: number[]): Promise<number>;
  /** Runs the change and gives the milliseconds until the map shows the colour. */
  time(change: () => void, pixel: {x: number; y: number}, color: number[]): Promise<number>;
  /** What the page does in the next milliseconds: draws of the map, changes of the document, tasks over 50 ms. */
  count(duration: number): Promise<{draws: number; changes: number; longTasks: number[]}>;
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
    const readText = Response.prototype.text;
    Response.prototype.text = async function () {
      const text = await readText.call(this);
      if (this.url.includes('/charger/getVehiclesByCity')) mapWatch.answeredAt = performance.now();
      return text;
    };

    const seen = new Uint8Array(4);
    const shows = ({x, y}: {x: number; y: number}, color: number[]) => {
      const gl = document.querySelector<HTMLCanvasElement>('.maplibregl-canvas')?.getContext('webgl2');
      gl?.readPixels(x, gl.drawingBufferHeight - y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, seen);
      // Between two frames the buffer is empty, and matches nothing.
      return color.every((value, index) => Math.abs(value - seen[index]!) < 40);
    };

    globalThis.mapWatch = {
      answeredAt: 0,
      untilDrawn: (pixel, color) =>
        new Promise(resolve => {
          afterFrame = () => {
            if (!shows(pixel, color)) return;
            afterFrame = () => undefined;
            resolve(performance.now());
          };
        }),
      async time(change, pixel, color) {
        const drawn = mapWatch.untilDrawn(pixel, color);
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
    };
  });
}
