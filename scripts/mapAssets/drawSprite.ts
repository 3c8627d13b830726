import type {Browser} from '@playwright/test';

import {drawPictures, type Picture} from './pictures';

const SHEET_WIDTH = 600;
const GAP = 1;

/** Rows from the tallest picture to the lowest. */
function arrange(pictures: Picture[]) {
  let [x, y, rowHeight] = [0, 0, 0];
  const places = [...pictures]
    .sort((a, b) => b.height - a.height || b.width - a.width)
    .map(picture => {
      if (x + picture.width > SHEET_WIDTH) [x, y, rowHeight] = [0, y + rowHeight + GAP, 0];
      const place = {picture, x, y};
      x += picture.width + GAP;
      rowHeight = Math.max(rowHeight, picture.height);
      return place;
    });
  return {places, height: y + rowHeight};
}

export async function drawSprite(browser: Browser, pixelRatio: 1 | 2): Promise<{sheet: Buffer; index: string}> {
  const {places, height} = arrange(drawPictures());
  const page = await browser.newPage({viewport: {width: SHEET_WIDTH, height}, deviceScaleFactor: pixelRatio});
  const drawings = places.map(({picture, x, y}) => `<g transform="translate(${x} ${y})">${picture.svg}</g>`).join('');
  await page.setContent(
    `<body style="margin:0"><svg xmlns="http://www.w3.org/2000/svg" width="${SHEET_WIDTH}" height="${height}" style="display:block">${drawings}</svg>`,
  );
  const sheet = await page.screenshot({omitBackground: true});
  await page.close();
  const index = Object.fromEntries(
    places
      .map(({picture: {name, width, height: tall}, x, y}) => [
        name,
        {x: x * pixelRatio, y: y * pixelRatio, width: width * pixelRatio, height: tall * pixelRatio, pixelRatio},
      ])
      .sort(([a], [b]) => (a! < b! ? -1 : 1)),
  );
  return {sheet, index: `${JSON.stringify(index)}\n`};
}
