import {gzipSync} from 'node:zlib';

import type {Benchmark} from './benchmark';

const formatKilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;

export const scriptSizeBenchmark: Benchmark = {
  name: 'JavaScript loaded before the first screen',
  async measure({browser, backend}) {
    const page = await browser.newPage();
    const scripts: Promise<Buffer>[] = [];
    page.on('response', response => {
      if (response.request().resourceType() === 'script') scripts.push(response.body());
    });
    await page.goto(backend.url);
    await page.getByRole('heading').first().waitFor();
    const bodies = await Promise.all(scripts);
    await page.close();
    const size = bodies.reduce((sum, body) => sum + body.length, 0);
    const packed = bodies.reduce((sum, body) => sum + gzipSync(body).length, 0);
    return [
      `${formatKilobytes(size)} in ${bodies.length} files, ${formatKilobytes(packed)} compressed (target: 400 KB)`,
    ];
  },
};
