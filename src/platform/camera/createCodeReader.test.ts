import {toViewBoundingBox} from './createCodeReader';

jest.mock('barcode-detector/ponyfill', () => ({prepareZXingModule: jest.fn()}));
jest.mock('zxing-wasm/reader/zxing_reader.wasm', () => 'decoder.wasm', {virtual: true});

const view = {width: 400, height: 800};
const code = {left: 100, right: 200, top: 100, bottom: 200};

test.each([
  ['crops the sides of a wide video', {width: 1600, height: 800}, 1, {left: -500, right: -400, top: 100, bottom: 200}],
  ['scales up a small video', {width: 200, height: 400}, 1, {left: 200, right: 400, top: 200, bottom: 400}],
  ['zooms in on the center of the video', {width: 400, height: 800}, 2, {left: 0, right: 200, top: -200, bottom: 0}],
])('%s', (_name, video, zoom, expected) => {
  expect(toViewBoundingBox(code, video, view, zoom)).toEqual(expected);
});
