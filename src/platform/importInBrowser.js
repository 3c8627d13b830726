/* eslint-disable @typescript-eslint/no-require-imports -- the bundler requires a CommonJS module here */
// Replaces the bundler's `import()` in the browser. Code that several lazy screens share is in a separate file. The
// first screen doesn't need this file, so it's loaded together with the first lazy screen that does. The page's
// `#shared-code` link contains the file's URL, and lists the files that can run without it.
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
