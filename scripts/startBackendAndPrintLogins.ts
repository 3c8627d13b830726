import {type DevBackend, startDevBackend} from '../devBackend/startDevBackend';

/** Starts the development backend and prints the available logins. */
export async function startBackendAndPrintLogins(port: number, scenario?: string): Promise<DevBackend> {
  try {
    const backend = await startDevBackend({port, scenario});
    const logins = Object.values(backend.controls.liveState.users).map(
      ({roles, username, password}) => `  ${roles.join(', ').padEnd(22)} ${username.padEnd(22)} ${password}`,
    );
    console.log(`\n  ${'role'.padEnd(22)} ${'user name'.padEnd(22)} password\n${logins.join('\n')}`);
    return backend;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is taken. Choose another: PORT=4100 npm start`);
    process.exit(1);
  }
}
