/* eslint-disable @typescript-eslint/no-require-imports -- the bundler wants a CommonJS module here */
// Takes the place of the bundler's `import()` in a browser. Code that several screens share lies in a file of its own,
// which the page names in a link: nothing needs it before the first screen is there. The link also lists the files
// that do without it.
const importModule = require('expo/internal/async-require-module');

let isSharedCodeLoaded = false;

async function importAfterSharedCode(id, paths, name) {
  const link = typeof document === 'undefined' ? null : document.getElementById('shared-code');
  if (link && !link.dataset.independent.split(' ').includes(paths?.[id])) {
    await globalThis.__loadBundleAsync(link.getAttribute('href'));
    isSharedCodeLoaded = true;
  }
  return importModule(id, paths, name);
}

module.exports = Object.assign(
  (...module) => (isSharedCodeLoaded ? importModule(...module) : importAfterSharedCode(...module)),
  importModule,
);
