import type {Browser} from '@playwright/test';

const IMAGE_SIZE = 1024;
const green = '#2b8659';
const darkGreen = '#0c2c1c';
const lampColor = '#ffd15c';

/** A scooter with its lamp on, drawn for 100 by 100. Side on, it is the app's initial. */
const drawLogo = (body: string, beam: string) => `
  <path d="M33 30 6 21V45Z" fill="${beam}"/>
  <g fill="none" stroke="${body}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round">
    <path d="M45 22H34L31 67M42 77H68"/><circle cx="31" cy="77" r="7"/><circle cx="78" cy="77" r="7"/></g>`;

/** Puts the mark into the middle, with this share of the picture's width. */
const centerInImage = (content: string, share: number) =>
  `<g transform="translate(${(IMAGE_SIZE * (1 - share)) / 2} ${(IMAGE_SIZE * (1 - share)) / 2}) scale(${(IMAGE_SIZE * share) / 100})">${content}</g>`;

/** A launcher cuts an adaptive icon down to its inner two thirds; one layer of it takes the colours of the phone. */
const appImages: Record<string, {background?: string; drawing: string}> = {
  icon: {background: green, drawing: centerInImage(drawLogo('#fff', lampColor), 0.72)},
  icon_foreground: {drawing: centerInImage(drawLogo('#fff', lampColor), 0.48)},
  icon_monochrome: {drawing: centerInImage(drawLogo('#fff', 'rgba(255, 255, 255, 0.5)'), 0.48)},
  splash: {drawing: centerInImage(drawLogo(darkGreen, lampColor), 0.9)},
  splash_dark: {drawing: centerInImage(drawLogo('#fff', lampColor), 0.9)},
};

/** The launcher's icon and what shows until the app has drawn itself. */
export async function drawAppImages(browser: Browser): Promise<[name: string, file: Buffer][]> {
  const page = await browser.newPage({viewport: {width: IMAGE_SIZE, height: IMAGE_SIZE}});
  const files: [string, Buffer][] = [];
  for (const [name, {background = 'none', drawing}] of Object.entries(appImages)) {
    await page.setContent(
      `<body style="margin:0"><svg width="${IMAGE_SIZE}" height="${IMAGE_SIZE}" style="display:block;background:${background}">${drawing}</svg>`,
    );
    files.push([name, await page.screenshot({omitBackground: true})]);
  }
  await page.close();
  return files;
}
