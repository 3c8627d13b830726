import {spawn} from 'node:child_process';

import {projectRoot} from './buildApp';
import {startBackendAndPrintLogins} from './startBackendAndPrintLogins';

// Include the design kit's gallery at /kit-gallery, for developers and browser tests.
process.env.EXPO_PUBLIC_KIT_GALLERY ??= '1';

/** The development backend serves the API on PORT. The bundler serves the app with hot reload on port 8081. */
void startBackendAndPrintLogins(Number(process.env.PORT ?? 4000), process.env.SCENARIO ?? 'all-features').then(
  backend => {
    console.log(`\nThe app runs at ${backend.url}/__phone/8081\n`);
    const bundler = spawn('npx', ['--no-install', 'expo', 'start'], {cwd: projectRoot, stdio: 'inherit'});
    bundler.on('exit', code => process.exit(code ?? 0));
  },
);
