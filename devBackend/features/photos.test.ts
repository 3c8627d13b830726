import {createSamplePhoto} from '../createSamplePhoto';
import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend();

function uploadPhoto(path: string, name: string, content: BlobPart) {
  const form = new FormData();
  form.append(name, new Blob([content], {type: 'image/png'}), 'photo.png');
  return backend.callApi('mechanic', path, form);
}

const photo = new Uint8Array(createSamplePhoto('test', 8, 6));
const fetchBytes = async (url: string) => new Uint8Array(await (await fetch(url)).arrayBuffer());

test.each(['/searchReport/uploadPhoto', '/deploySession/uploadPhoto'])(
  '%s returns a URL that serves the uploaded photo',
  async path => {
    const {data} = await uploadPhoto(path, 'file', photo);
    expect(await fetchBytes(data.asset_url)).toEqual(photo);
  },
);

test('each photo of a battery report gets its own ID', async () => {
  const path = '/rentalBatteryInventory/reportImage/upload';
  const ids = [await uploadPhoto(path, 'file', photo), await uploadPhoto(path, 'file', photo)].map(
    ({data}) => data.image_id,
  );
  expect(ids).toEqual([expect.any(Number), ids[0] + 1]);
});

test.each<[string, string, BlobPart]>([
  ['a file with the wrong field name', 'photo', photo],
  ['an empty file', 'file', ''],
  ['a file that is not an image', 'file', 'x'.repeat(100)],
])('rejects %s', async (_what, name, content) => {
  expect(await uploadPhoto('/searchReport/uploadPhoto', name, content)).toMatchObject({code: 702});
});

test('serves the requested byte range of a video', async () => {
  const url = `${backend.url}/__photos/ride.mp4`;
  const video = await fetchBytes(url);
  const part = await fetch(url, {headers: {range: 'bytes=100-199'}});
  expect(part.status).toBe(206);
  expect(part.headers.get('content-range')).toBe(`bytes 100-199/${video.length}`);
  expect(new Uint8Array(await part.arrayBuffer())).toEqual(video.slice(100, 200));
});
