import {crc32, deflateSync} from 'node:zlib';

import {SeededRandom} from './seededRandom';

function createPngChunk(type: string, data: Buffer): Buffer {
  const typed = Buffer.concat([Buffer.from(type), data]);
  const result = Buffer.alloc(typed.length + 8);
  result.writeUInt32BE(data.length);
  typed.copy(result, 4);
  result.writeUInt32BE(crc32(typed), typed.length + 4);
  return result;
}

/** Generates a PNG of a street at dusk. Each name produces a different image. */
export function createSamplePhoto(name: string, width = 640, height = 480): Buffer {
  const random = new SeededRandom(name);
  const hue = random.next();
  const roofs = Array.from({length: 8}, () => height * (0.25 + random.next() * 0.35));
  const rows = Buffer.alloc((width * 3 + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const isStreet = y > height * 0.72;
      const isHouse = !isStreet && y > roofs[Math.floor((x / width) * roofs.length)]!;
      const isWindow = isHouse && x % 40 > 14 && x % 40 < 28 && y % 48 > 16 && y % 48 < 36;
      const light = isStreet ? 0.35 : isWindow ? 1 : isHouse ? 0.5 : 0.6 + (0.4 * y) / height;
      const offset = y * (width * 3 + 1) + 1 + x * 3;
      rows[offset] = 255 * light * (0.6 + 0.4 * hue);
      rows[offset + 1] = 255 * light * 0.8;
      rows[offset + 2] = 255 * light * (isWindow ? 0.4 : 1 - 0.4 * hue);
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 2], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    createPngChunk('IHDR', header),
    createPngChunk('IDAT', deflateSync(rows)),
    createPngChunk('IEND', Buffer.alloc(0)),
  ]);
}
