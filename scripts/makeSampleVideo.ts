import {writeFileSync} from 'node:fs';

import {chromium} from '@playwright/test';

import {findOrInstallChromium} from './findOrInstallChromium';

const sampleVideoPath = 'devBackend/assets/sample.mp4';

/**
 * Records the sample video for the development backend. It shows a scooter riding along a street.
 * Run: npx tsx scripts/makeSampleVideo.ts
 */
async function makeSampleVideo(): Promise<void> {
  const browser = await chromium.launch({executablePath: findOrInstallChromium()});
  try {
    const page = await browser.newPage();
    // tsx wraps named functions in calls to its helper `__name`. The page doesn't have this helper, so define one.
    await page.evaluate('globalThis.__name = value => value');
    const base64 = await page.evaluate(async () => {
      const canvas = Object.assign(document.createElement('canvas'), {width: 320, height: 240});
      const pen = canvas.getContext('2d')!;
      const fill = (color: string, x: number, y: number, width: number, height: number) => {
        pen.fillStyle = color;
        pen.fillRect(x, y, width, height);
      };
      const wheel = (x: number) => {
        pen.fillStyle = '#222222';
        pen.beginPath();
        pen.arc(x, 196, 10, 0, 7);
        pen.fill();
      };
      const draw = (progress: number) => {
        fill('#8fc7e8', 0, 0, 320, 150);
        fill('#6b7a8c', 0, 60, 90, 90);
        fill('#93705f', 90, 40, 110, 110);
        fill('#5f7f6b', 200, 80, 120, 70);
        fill('#555555', 0, 150, 320, 90);
        const x = progress * 260;
        fill('#6a2bd9', x, 182, 56, 6);
        fill('#6a2bd9', x + 46, 140, 5, 46);
        wheel(x + 4);
        wheel(x + 54);
      };
      // Use VP9, because all builds of Chromium can play it, even those without licensed codecs.
      const recorder = new MediaRecorder(canvas.captureStream(15), {
        mimeType: 'video/mp4;codecs=vp9',
        videoBitsPerSecond: 100_000,
      });
      const chunks: Blob[] = [];
      recorder.ondataavailable = ({data}) => chunks.push(data);
      const stopped = new Promise(resolve => (recorder.onstop = resolve));
      const start = performance.now();
      recorder.start();
      for (let progress = 0; progress < 1; progress = (performance.now() - start) / 2500) {
        draw(progress);
        await new Promise(requestAnimationFrame);
      }
      recorder.stop();
      await stopped;
      const bytes = new Uint8Array(await new Blob(chunks).arrayBuffer());
      return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
    });
    writeFileSync(sampleVideoPath, Buffer.from(base64, 'base64'));
    console.log(sampleVideoPath);
  } finally {
    await browser.close();
  }
}

void makeSampleVideo();
