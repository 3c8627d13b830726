import {isSupposedScooterUUID, parseScooterId} from './parseScooterId';

test.each([
  ['123-456', true],
  ['123456', true],
  ['12-3456', false],
  ['123-4567', false],
  ['123 456', false],
  ['', false],
])('recognizes %p as a short code: %p', (text, expected) => {
  expect(isSupposedScooterUUID(text)).toBe(expected);
});

test('adds a missing hyphen to a short code', () => {
  expect(['123456', '123-456', 'VIN123456'].map(parseScooterId)).toEqual(['123-456', '123-456', 'VIN123456']);
});
