it('provides every message ID as a field of `$tk`', () => {
  expect($tk.menu.action.collection).toBe('menu.action.collection');
  expect($tk.global.workerType['3pl']).toBe('global.workerType.3pl');
  // @ts-expect-error a misspelled key
  expect($tk.menu.action.colection).toBeUndefined();
});
