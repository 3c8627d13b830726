import {spawn} from 'node:child_process';
import {setTimeout as sleep} from 'node:timers/promises';

import {projectRoot} from './buildApp';
import {startBackendAndPrintLogins} from './startBackendAndPrintLogins';

// Include the design kit's gallery at /kit-gallery, for developers and browser tests.
process.env.EXPO_PUBLIC_KIT_GALLERY ??= '1';

const isBundlerReady = () =>
  fetch('http://localhost:8081/status').then(
    () => true,
    () => false,
  );

/** The development backend serves the API on PORT. The bundler serves the app with hot reload on port 8081. */
void startBackendAndPrintLogins(Number(process.env.PORT ?? 4000), process.env.SCENARIO ?? 'all-features').then(
  async backend => {
    const bundler = spawn('npx', ['--no-install', 'expo', 'start'], {cwd: projectRoot, stdio: 'inherit'});
    bundler.on('exit', code => process.exit(code ?? 0));

    // Print the address when the bundler is ready, below its own messages. They contain the address of the app without
    // the phone, which developers would open otherwise.
    do await sleep(1000);
    while (!(await isBundlerReady()));
    console.log(`\nThe app runs at ${backend.url}/__phone/8081\n`);
  },
);
