import {testIds} from './testIds';

const getLeafValues = (node: object): string[] =>
  Object.values(node).flatMap(value => (typeof value === 'string' ? [value] : getLeafValues(value)));

test('sets each leaf of $tid to its own path', () => {
  expect($tid.components.Dialog.title).toBe('components.Dialog.title');
  expect($tid.components.MenuView.items.news).toBe('components.MenuView.items.news');
  expect($tid.screens.LoginScreen.loginButton.disabled).toBe('screens.LoginScreen.loginButton.disabled');

  const ids = getLeafValues($tid);
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids).toHaveLength(getLeafValues(testIds).length);
});
