import {convertFileUriToUri} from './convertFileUriToUri';
import {getImageUri} from './getImageUri';

it.each([
  ['/cache/a.jpg', 'file:///cache/a.jpg'],
  ['file:///cache/a.jpg', 'file:///cache/a.jpg'],
  ['https://a.example/b.jpg', 'https://a.example/b.jpg'],
  ['data:image/jpeg;base64,AA', 'data:image/jpeg;base64,AA'],
  ['', null],
  [undefined, null],
])('converts %s to the image URI %s', (uri, shown) => {
  expect(getImageUri(uri)).toBe(shown);
});

it('adds or removes the file prefix', () => {
  expect(convertFileUriToUri('/cache/a.jpg')).toBe('file:///cache/a.jpg');
  expect(convertFileUriToUri('file:///cache/a.jpg')).toBe('/cache/a.jpg');
});
