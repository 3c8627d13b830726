it('offers every message id as a field of the global tree', () => {
  expect($tk.menu.action.collection).toBe('menu.action.collection');
  expect($tk.global.workerType['3pl']).toBe('global.workerType.3pl');
  // @ts-expect-error a misspelt key
  expect($tk.menu.action.colection).toBeUndefined();
});
