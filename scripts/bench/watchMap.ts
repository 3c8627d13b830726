import type {Page} from '@playwright/test';

interface MapWatch {
  /** When the last vehicle list had arrived. */
  listLoadedAt: number;
  /** Gives the time at which the map on screen shows the colour at the pixel. */
  waitUntilDrawn(pixel: {x: number; y: number}, color: number[]): Promise<number>;
  /** Runs the change and gives the milliseconds until the map shows the colour. */
  time(change: () => void, pixel: {x: number; y: number}, color: number[]): Promise<number>;
  /** What the page does in the next milliseconds: draws of the map, changes of the document, tasks over 50 ms. */
  count(duration: number): Promise<{draws: number; changes: number; longTasks: number[]}>;
  /** Presses the map, and gives the milliseconds until the element stands on the screen. */
  press(pixel: {x: number; y: number}, testId: string): Promise<number>;
  /** Moves the map as a finger or a wheel would, and gives the length of each frame and how often it draws. */
  move(kind: 'pan' | 'zoom'): Promise<{frames: number[]; longTasks: number[]; draws: number}>;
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
      if (this.url.includes('/charger/getVehiclesByCity')) mapWatch.listLoadedAt = performance.now();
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
            // Out by two levels, and in again.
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
