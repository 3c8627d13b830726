const {execFileSync} = require('node:child_process');
const {readFileSync} = require('node:fs');
const path = require('node:path');

const PLACEHOLDER = '"filled in by the bundler"';

function readLicenses(root) {
  const checker = require.resolve('license-checker-rseidelsohn/bin/license-checker-rseidelsohn.js');
  return JSON.parse(execFileSync(process.execPath, [checker, '--json', '--start', root], {maxBuffer: 2 ** 28}));
}

/** Returns one entry for each library that the modules belong to. */
function listLibraries(modules, root) {
  const licenses = readLicenses(root);
  const folders = new Set(modules.flatMap(file => /^.*\/node_modules\/(?:@[^/]+\/)?[^/]+/.exec(file)?.[0] ?? []));
  const rows = [...folders].map(folder => {
    const {name, version, repository} = JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8'));
    const {licenses: license, publisher} = licenses[`${name}@${version}`] ?? {};
    return {
      libraryName: name,
      version,
      license: [license].flat().join(', ') || undefined,
      repositoryDirectory: repository?.directory,
      authorName: publisher,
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
    const rows = listLibraries([...graph.dependencies.keys()], root).map(row => JSON.stringify(row));
    data.code = data.code.replace(PLACEHOLDER, () => rows.join());
  }
};
