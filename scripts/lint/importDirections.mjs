import path from 'node:path';

/** Keyed by folder in src. Each folder must not import from the folders in its list. */
const forbiddenImports = {
  uikit: ['app', 'rdx', 'screens', 'components', 'session', 'i18n', 'gen', 'http', 'bugReporter'],
  platform: ['app', 'rdx', 'screens', 'components', 'uikit', 'session', 'i18n', 'gen', 'http', 'bugReporter'],
  http: ['app', 'rdx', 'screens', 'components', 'uikit', 'session', 'i18n', 'gen', 'bugReporter'],
  gen: ['app', 'rdx', 'screens', 'components', 'uikit', 'session', 'i18n', 'bugReporter'],
  utils: ['app', 'rdx', 'screens', 'components', 'uikit', 'session', 'i18n', 'gen', 'http', 'bugReporter'],
  bugReporter: ['app', 'rdx', 'screens', 'components', 'session', 'i18n', 'gen', 'http'],
  rdx: ['screens', 'components'],
  session: ['screens', 'components'],
  components: ['screens'],
};

/**
 * The layers below src/app, which renders the screens. From src/app, they can only import configuration and navigation
 * modules.
 */
const layersBelowApp = ['rdx', 'session', 'i18n', 'components'];
const allowedAppModules =
  /^(config\/.+|navigation\/(navigationService|navigationRef|AppParamList|stackScreenOptions|navigateTo.+))$/;

/** Folders of components that only render their props and don't access the store. */
const presentationalFolders = ['rows', 'modals', 'notices', 'sheets', 'media', 'search'];

function parseSourcePath(file) {
  const parts = file.split(path.sep);
  const src = parts.lastIndexOf('src');
  return src < 0 ? undefined : {layer: parts[src + 1], feature: parts[src + 2], rest: parts.slice(src + 3)};
}

/** True for a feature's screens and navigators. Other features must not import anything else from the feature. */
const isExportedScreen = ({rest}) => rest.length === 1 && /(Screen|Navigator)$/.test(rest[0]);

export const importDirectionsRule = {
  meta: {type: 'problem', schema: [], messages: {forbidden: '{{from}} must not import from {{to}}.'}},
  create(context) {
    const from = parseSourcePath(context.filename);
    if (!from) return {};
    const check = node => {
      const specifier = node.source?.value;
      if (typeof specifier !== 'string' || !specifier.startsWith('.')) return;
      const to = parseSourcePath(path.resolve(path.dirname(context.filename), specifier));
      if (!to) return;
      const report = (fromName, toName) =>
        context.report({node, messageId: 'forbidden', data: {from: fromName, to: toName}});

      if (forbiddenImports[from.layer]?.includes(to.layer)) {
        report(`src/${from.layer}`, `src/${to.layer}`);
      } else if (from.layer === 'screens' && to.layer === 'screens') {
        if (from.feature !== to.feature && !isExportedScreen(to)) {
          report('src/screens', `internal files of screens/${to.feature}`);
        }
      } else if (layersBelowApp.includes(from.layer) && to.layer === 'app') {
        if (!allowedAppModules.test([to.feature, ...to.rest].join('/'))) {
          report(`src/${from.layer}`, 'src/app, except its configuration and navigation');
        }
      } else if (from.layer === 'components' && presentationalFolders.includes(from.feature) && to.layer === 'rdx') {
        report(`src/components/${from.feature}`, 'the store');
      }
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};
