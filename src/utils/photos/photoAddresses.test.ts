import {convertFileUriToUri} from './convertFileUriToUri';
import {getImageUri} from './getImageUri';

it.each([
  ['/cache/a.jpg', 'file:///cache/a.jpg'],
  ['file:///cache/a.jpg', 'file:///cache/a.jpg'],
  ['https://a.example/b.jpg', 'https://a.example/b.jpg'],
  ['data:image/jpeg;base64,AA', 'data:image/jpeg;base64,AA'],
  ['', null],
  [undefined, null],
])('%s is shown from %s', (uri, shown) => {
  expect(getImageUri(uri)).toBe(shown);
});

it('adds the prefix of a file, or takes it away', () => {
  expect(convertFileUriToUri('/cache/a.jpg')).toBe('file:///cache/a.jpg');
  expect(convertFileUriToUri('file:///cache/a.jpg')).toBe('/cache/a.jpg');
});
