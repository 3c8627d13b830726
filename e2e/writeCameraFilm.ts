import {readFileSync} from 'node:fs';
import {writeFile} from 'node:fs/promises';

import {prepareZXingModule, writeBarcode} from 'zxing-wasm/writer';

const FILM_WIDTH = 360;
const FILM_HEIGHT = 640;
const SECONDS_PER_SCENE = 1;
const PAPER_BRIGHTNESS = 235;
const INK_BRIGHTNESS = 16;

interface CodeScene {
  text: string;
  /** Width of the code in pixels, including its white margin. A frame has 360 × 640 pixels. */
  size: number;
  centerX: number;
  centerY: number;
}

async function drawCodeScene({text, size, centerX, centerY}: CodeScene): Promise<Buffer> {
  const {symbol, error} = await writeBarcode(text, {format: 'QRCode'});
  if (error) throw new Error(error);
  const margin = 2;
  const modules = symbol.width + 2 * margin;
  const [left, top] = [centerX - size / 2, centerY - size / 2];
  const isDark = (column: number, row: number) =>
    column >= 0 &&
    column < symbol.width &&
    row >= 0 &&
    row < symbol.height &&
    symbol.data[row * symbol.width + column] === 0;
  // A frame consists of a brightness plane and two color planes, each a quarter of its size. In the color planes, 128
  // means gray.
  const frameBytes = Buffer.alloc((FILM_WIDTH * FILM_HEIGHT * 3) / 2, 128);
  for (let y = 0; y < FILM_HEIGHT; y++) {
    for (let x = 0; x < FILM_WIDTH; x++) {
      const column = Math.floor(((x - left) / size) * modules);
      const row = Math.floor(((y - top) / size) * modules);
      const isPaper = column >= 0 && column < modules && row >= 0 && row < modules;
      const table = 90 + ((x + y) % 32);
      frameBytes[y * FILM_WIDTH + x] = !isPaper
        ? table
        : isDark(column - margin, row - margin)
          ? INK_BRIGHTNESS
          : PAPER_BRIGHTNESS;
    }
  }
  return frameBytes;
}

/**
 * Writes a video that shows the codes one after another. Chromium can play it in a loop as the picture of a fake
 * camera.
 */
export async function writeCameraFilm(file: string, scenes: CodeScene[]): Promise<void> {
  const wasmBinary = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
  await prepareZXingModule({overrides: {wasmBinary: new Uint8Array(wasmBinary).buffer}, fireImmediately: true});
  const framesPerScene = 10 * SECONDS_PER_SCENE;
  const frames: Buffer[] = [];
  for (const scene of scenes) {
    const frame = Buffer.concat([Buffer.from('FRAME\n'), await drawCodeScene(scene)]);
    for (let count = 0; count < framesPerScene; count++) frames.push(frame);
  }
  const header = `YUV4MPEG2 W${FILM_WIDTH} H${FILM_HEIGHT} F10:1 Ip A1:1 C420jpeg\n`;
  await writeFile(file, Buffer.concat([Buffer.from(header), ...frames]));
}
