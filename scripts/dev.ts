import {spawn} from 'node:child_process';

import {projectRoot} from './buildApp';
import {serveApp} from './serveApp';

// Include the gallery of the design kit at /kit-gallery, for developers and browser tests.
process.env.EXPO_PUBLIC_KIT_GALLERY ??= '1';

/** Serves the API at PORT. The bundler prints the address of the app, which has hot reload. */
void serveApp(Number(process.env.PORT ?? 4000), process.env.SCENARIO ?? 'all-features').then(() => {
  const bundler = spawn('npx', ['--no-install', 'expo', 'start', '--web'], {cwd: projectRoot, stdio: 'inherit'});
  bundler.on('exit', code => process.exit(code ?? 0));
});
