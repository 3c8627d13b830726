import {readdirSync} from 'node:fs';
import path from 'node:path';

import type {BackendFeature} from './feature';

/** Loads all features. Each file in the "features" folder exports a feature with the same name as the file. */
export function loadFeatures(): Record<string, BackendFeature> {
  const folder = path.join(__dirname, 'features');
  const names = readdirSync(folder)
    .filter(file => /^\w+\.ts$/.test(file))
    .map(file => path.basename(file, '.ts'));
  return Object.fromEntries(
    names.map(name => {
      const feature = (require(path.join(folder, name)) as Record<string, BackendFeature | undefined>)[name];
      if (!feature) throw new Error(`devBackend/features/${name}.ts must export "${name}"`);
      return [name, feature];
    }),
  );
}
