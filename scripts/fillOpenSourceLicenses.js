const {readFileSync} = require('node:fs');
const path = require('node:path');

const PLACEHOLDER = '"filled in by the bundler"';

/** Licenses of libraries whose package.json doesn't name one. */
const unnamedLicenses = {'@mapbox/polyline': 'BSD-3-Clause'};

/** Returns one entry for each library that the modules belong to. */
function listLibraries(modules) {
  const folders = new Set(modules.flatMap(file => /^.*\/node_modules\/(?:@[^/]+\/)?[^/]+/.exec(file)?.[0] ?? []));
  const rows = [...folders].map(folder => {
    const library = JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8'));
    const {name, version, license = unnamedLicenses[name], repository, author} = library;
    if (!license) throw new Error(`Add the license of ${name} to scripts/fillOpenSourceLicenses.js.`);
    return {
      libraryName: name,
      version,
      license,
      repositoryDirectory: repository?.directory,
      // An object, or a string such as "Ada Moss <ada@example.com> (https://example.com)".
      authorName: (author?.name ?? author?.replace(/ *[<(].*/, '')) || undefined,
    };
  });
  const unique = new Map(rows.map(row => [`${row.libraryName} ${row.version}`, row]));
  return [...unique].sort(([a], [b]) => (a < b ? -1 : 1)).map(([, row]) => row);
}

/**
 * Fills in the list of open source licenses that the app shows. This happens during bundling, because only the bundler
 * knows which libraries a bundle contains.
 */
exports.fillOpenSourceLicenses = (graph, root) => {
  const list = graph.dependencies.get(path.join(root, 'src/screens/settings/openSourceLicenses.json'));
  for (const {data} of list?.output ?? []) {
    if (!data.code.includes(PLACEHOLDER)) continue;
    const rows = listLibraries([...graph.dependencies.keys()]).map(row => JSON.stringify(row));
    data.code = data.code.replace(PLACEHOLDER, () => rows.join());
  }
};
