import type {Page} from '@playwright/test';

/** The colour that the screen shows at a point, as #rrggbb; a map has no elements to ask. */
export async function getColorAt(page: Page, x: number, y: number): Promise<string> {
  const picture = await page.screenshot({clip: {x, y, width: 1, height: 1}});
  return page.evaluate(async source => {
    const blob = await (await fetch(`data:image/png;base64,${source}`)).blob();
    const canvas = new OffscreenCanvas(1, 1).getContext('2d')!;
    canvas.drawImage(await createImageBitmap(blob), 0, 0);
    const [red, green, blue] = canvas.getImageData(0, 0, 1, 1).data;
    return `#${[red, green, blue].map(value => value!.toString(16).padStart(2, '0')).join('')}`;
  }, picture.toString('base64'));
}
