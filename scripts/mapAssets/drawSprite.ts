import type {Browser} from '@playwright/test';

import {drawSpriteImages, type SpriteImage} from './spriteImages';

const SPRITE_SHEET_WIDTH = 600;
const IMAGE_GAP = 1;

/**
 * Arranges the images in rows. Starts with the tallest ones, so that images in a row have similar heights and waste
 * little space.
 */
function arrangeInRows(images: SpriteImage[]) {
  let [x, y, rowHeight] = [0, 0, 0];
  const places = [...images]
    .sort((a, b) => b.height - a.height || b.width - a.width)
    .map(image => {
      if (x + image.width > SPRITE_SHEET_WIDTH) [x, y, rowHeight] = [0, y + rowHeight + IMAGE_GAP, 0];
      const place = {image, x, y};
      x += image.width + IMAGE_GAP;
      rowHeight = Math.max(rowHeight, image.height);
      return place;
    });
  return {places, height: y + rowHeight};
}

export async function drawSprite(browser: Browser, pixelRatio: 1 | 2): Promise<{sheet: Buffer; index: string}> {
  const {places, height} = arrangeInRows(drawSpriteImages());
  const page = await browser.newPage({viewport: {width: SPRITE_SHEET_WIDTH, height}, deviceScaleFactor: pixelRatio});
  const drawings = places.map(({image, x, y}) => `<g transform="translate(${x} ${y})">${image.svg}</g>`).join('');
  await page.setContent(
    `<body style="margin:0"><svg xmlns="http://www.w3.org/2000/svg" width="${SPRITE_SHEET_WIDTH}" height="${height}" style="display:block">${drawings}</svg>`,
  );
  const sheet = await page.screenshot({omitBackground: true});
  await page.close();
  const index = Object.fromEntries(
    places
      .map(({image: {name, width, height: tall}, x, y}) => [
        name,
        {x: x * pixelRatio, y: y * pixelRatio, width: width * pixelRatio, height: tall * pixelRatio, pixelRatio},
      ])
      .sort(([a], [b]) => (a! < b! ? -1 : 1)),
  );
  return {sheet, index: `${JSON.stringify(index)}\n`};
}
