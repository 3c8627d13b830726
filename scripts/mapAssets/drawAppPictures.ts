import type {Browser} from '@playwright/test';

const SIDE = 1024;
const green = '#2b8659';
const darkGreen = '#0c2c1c';
const light = '#ffd15c';

/** A scooter with its lamp on, drawn for 100 by 100. Side on, it is the app's initial. */
const mark = (body: string, beam: string) => `
  <path d="M33 30 6 21V45Z" fill="${beam}"/>
  <g fill="none" stroke="${body}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round">
    <path d="M45 22H34L31 67M42 77H68"/><circle cx="31" cy="77" r="7"/><circle cx="78" cy="77" r="7"/></g>`;

/** Puts the mark into the middle, with this share of the picture's width. */
const inMiddle = (content: string, share: number) =>
  `<g transform="translate(${(SIDE * (1 - share)) / 2} ${(SIDE * (1 - share)) / 2}) scale(${(SIDE * share) / 100})">${content}</g>`;

/** A launcher cuts an adaptive icon down to its inner two thirds; one layer of it takes the colours of the phone. */
const pictures: Record<string, {background?: string; drawing: string}> = {
  icon: {background: green, drawing: inMiddle(mark('#fff', light), 0.72)},
  icon_foreground: {drawing: inMiddle(mark('#fff', light), 0.48)},
  icon_monochrome: {drawing: inMiddle(mark('#fff', 'rgba(255, 255, 255, 0.5)'), 0.48)},
  splash: {drawing: inMiddle(mark(darkGreen, light), 0.9)},
  splash_dark: {drawing: inMiddle(mark('#fff', light), 0.9)},
};

/** The launcher's icon and what shows until the app has drawn itself. */
export async function drawAppPictures(browser: Browser): Promise<[name: string, file: Buffer][]> {
  const page = await browser.newPage({viewport: {width: SIDE, height: SIDE}});
  const files: [string, Buffer][] = [];
  for (const [name, {background = 'none', drawing}] of Object.entries(pictures)) {
    await page.setContent(
      `<body style="margin:0"><svg width="${SIDE}" height="${SIDE}" style="display:block;background:${background}">${drawing}</svg>`,
    );
    files.push([name, await page.screenshot({omitBackground: true})]);
  }
  await page.close();
  return files;
}
