import type {Page} from '@playwright/test';

/**
 * Returns the color of a pixel on the screen as "#rrggbb". Use this to check what a map shows, because the DOM doesn't
 * contain its pins and areas.
 */
export async function getScreenColorAt(page: Page, x: number, y: number): Promise<string> {
  const screenshot = await page.screenshot({clip: {x, y, width: 1, height: 1}});
  return page.evaluate(async source => {
    const blob = await (await fetch(`data:image/png;base64,${source}`)).blob();
    const canvas = new OffscreenCanvas(1, 1).getContext('2d')!;
    canvas.drawImage(await createImageBitmap(blob), 0, 0);
    const [red, green, blue] = canvas.getImageData(0, 0, 1, 1).data;
    return `#${[red, green, blue].map(value => value!.toString(16).padStart(2, '0')).join('')}`;
  }, screenshot.toString('base64'));
}
