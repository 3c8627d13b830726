import {spawn} from 'node:child_process';
import {setTimeout as sleep} from 'node:timers/promises';

import {projectRoot} from './buildApp';
import {startBackendAndPrintLogins} from './startBackendAndPrintLogins';

const isPortInUse = (port: number) =>
  fetch(`http://localhost:${port}/status`).then(
    () => true,
    () => false,
  );

/** The development backend serves the API on PORT. The bundler serves the app with hot reload. */
async function startWithHotReload(): Promise<void> {
  const backend = await startBackendAndPrintLogins(
    Number(process.env.PORT ?? 4000),
    process.env.SCENARIO ?? 'all-features',
  );
  let port = 8081;
  while (await isPortInUse(port)) port += 1;
  const options = ['--no-install', 'expo', 'start', '--port', String(port)];
  const bundler = spawn('npx', options, {cwd: projectRoot, stdio: 'inherit'});
  bundler.on('exit', code => process.exit(code ?? 0));

  // Wait for the bundler, so that this address appears last. The bundler prints the address of the app without the phone
  // frame, which developers would open otherwise.
  while (!(await isPortInUse(port))) await sleep(1000);
  console.log(`\nThe app runs at ${backend.url}/__phone/${port}\n`);
}

void startWithHotReload();
