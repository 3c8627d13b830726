import {readFileSync} from 'node:fs';
import {writeFile} from 'node:fs/promises';

import {prepareZXingModule, writeBarcode} from 'zxing-wasm/writer';

const VIDEO_WIDTH = 360;
const VIDEO_HEIGHT = 640;
const SECONDS_PER_SCENE = 1;
const CODE_BACKGROUND_BRIGHTNESS = 235;
const CODE_FOREGROUND_BRIGHTNESS = 16;

interface QrCodeScene {
  text: string;
  /** Width of the code in pixels, including its white margin. A frame has 360 × 640 pixels. */
  size: number;
  centerX: number;
  centerY: number;
}

async function drawQrCodeFrame({text, size, centerX, centerY}: QrCodeScene): Promise<Buffer> {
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
  // A frame contains the brightness of each pixel, followed by two color planes a quarter of that size. Fill the frame
  // with 128, which means "no color" in the color planes. The loop below sets the brightness.
  const frameBytes = Buffer.alloc((VIDEO_WIDTH * VIDEO_HEIGHT * 3) / 2, 128);
  for (let y = 0; y < VIDEO_HEIGHT; y++) {
    for (let x = 0; x < VIDEO_WIDTH; x++) {
      const column = Math.floor(((x - left) / size) * modules);
      const row = Math.floor(((y - top) / size) * modules);
      const isInsideCode = column >= 0 && column < modules && row >= 0 && row < modules;
      const codeBrightness = isDark(column - margin, row - margin)
        ? CODE_FOREGROUND_BRIGHTNESS
        : CODE_BACKGROUND_BRIGHTNESS;
      const tableBrightness = 90 + ((x + y) % 32);
      frameBytes[y * VIDEO_WIDTH + x] = isInsideCode ? codeBrightness : tableBrightness;
    }
  }
  return frameBytes;
}

/**
 * Writes a video that shows the codes one after another. Chromium can play it in a loop as the picture of a fake
 * camera.
 */
export async function writeQrCodeVideo(file: string, scenes: QrCodeScene[]): Promise<void> {
  const wasmBinary = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
  await prepareZXingModule({overrides: {wasmBinary: new Uint8Array(wasmBinary).buffer}, fireImmediately: true});
  const framesPerScene = 10 * SECONDS_PER_SCENE;
  const frames: Buffer[] = [];
  for (const scene of scenes) {
    const frame = Buffer.concat([Buffer.from('FRAME\n'), await drawQrCodeFrame(scene)]);
    for (let count = 0; count < framesPerScene; count++) frames.push(frame);
  }
  const header = `YUV4MPEG2 W${VIDEO_WIDTH} H${VIDEO_HEIGHT} F10:1 Ip A1:1 C420jpeg\n`;
  await writeFile(file, Buffer.concat([Buffer.from(header), ...frames]));
}
