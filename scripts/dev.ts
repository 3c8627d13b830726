import {spawn} from 'node:child_process';

import {projectRoot} from './buildApp';
import {serveApp} from './serveApp';

// Developers and browser tests see everything the app is drawn with at /kit-gallery.
process.env.EXPO_PUBLIC_KIT_GALLERY ??= '1';

/** The API runs at PORT, the app with hot reload at the address that the bundler prints. */
void serveApp(Number(process.env.PORT ?? 4000), process.env.SCENARIO ?? 'all-features').then(() => {
  const bundler = spawn('npx', ['--no-install', 'expo', 'start', '--web'], {cwd: projectRoot, stdio: 'inherit'});
  bundler.on('exit', code => process.exit(code ?? 0));
});
