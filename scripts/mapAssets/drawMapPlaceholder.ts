import type {Browser} from '@playwright/test';

const IMAGE_SIZE = 240;

/** Draws a piece of a street map that can be repeated seamlessly. The app shows it while the map is loading. */
export async function drawMapPlaceholder(
  browser: Browser,
  colors: {land: string; street: string; main: string; green: string},
) {
  const page = await browser.newPage({viewport: {width: IMAGE_SIZE, height: IMAGE_SIZE}});
  const streets = [40, 100, 160].map(at => `M${at} 0V${IMAGE_SIZE}M0 ${at}H${IMAGE_SIZE}`).join('');
  await page.setContent(`<body style="margin:0"><svg width="${IMAGE_SIZE}" height="${IMAGE_SIZE}" style="display:block;background:${colors.land}">
    <rect x="106" y="106" width="48" height="48" rx="6" fill="${colors.green}"/>
    <path d="${streets}" stroke="${colors.street}" stroke-width="7"/>
    <path d="M220 0V${IMAGE_SIZE}M0 220H${IMAGE_SIZE}" stroke="${colors.main}" stroke-width="12"/></svg>`);
  const picture = await page.screenshot();
  await page.close();
  return picture;
}
