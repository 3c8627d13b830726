import type {Browser} from '@playwright/test';

const IMAGE_SIZE = 1024;
const green = '#2b8659';
const darkGreen = '#0c2c1c';
const lampColor = '#ffd15c';

/**
 * Draws the logo in an area of 100 × 100: a scooter with its light on. Its stem and deck form an L, the app's initial.
 */
const drawLogo = (body: string, beam: string) => `
  <path d="M33 30 6 21V45Z" fill="${beam}"/>
  <g fill="none" stroke="${body}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round">
    <path d="M45 22H34L31 67M42 77H68"/><circle cx="31" cy="77" r="7"/><circle cx="78" cy="77" r="7"/></g>`;

/** Centers the logo in the image. `share` is the logo's width divided by the image's width. */
const centerInImage = (content: string, share: number) =>
  `<g transform="translate(${(IMAGE_SIZE * (1 - share)) / 2} ${(IMAGE_SIZE * (1 - share)) / 2}) scale(${(IMAGE_SIZE * share) / 100})">${content}</g>`;

/**
 * Launchers crop the foreground and monochrome icons to their inner two thirds, so the logo is smaller in these images.
 * Android tints the monochrome icon with the phone's theme colors.
 */
const appImages: Record<string, {background?: string; drawing: string}> = {
  icon: {background: green, drawing: centerInImage(drawLogo('#fff', lampColor), 0.72)},
  icon_foreground: {drawing: centerInImage(drawLogo('#fff', lampColor), 0.48)},
  icon_monochrome: {drawing: centerInImage(drawLogo('#fff', 'rgba(255, 255, 255, 0.5)'), 0.48)},
  splash: {drawing: centerInImage(drawLogo(darkGreen, lampColor), 0.9)},
  splash_dark: {drawing: centerInImage(drawLogo('#fff', lampColor), 0.9)},
};

/** Draws the launcher icon and the splash screen images. */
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
