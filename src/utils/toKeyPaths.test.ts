import {toKeyPaths} from './toKeyPaths';

it('replaces each leaf with its path, and keeps the structure and order of the keys', () => {
  const tree = toKeyPaths({menu: {open: 'Open', '3pl': ''}, empty: {}, title: ''});
  expect(tree).toEqual({menu: {open: 'menu.open', '3pl': 'menu.3pl'}, empty: {}, title: 'title'});
  expect(Object.keys(tree)).toEqual(['menu', 'empty', 'title']);
  // @ts-expect-error a misspelled key
  expect(tree.menu.opne).toBeUndefined();
});
