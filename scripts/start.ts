import {buildApp} from './buildApp';
import {startBackendAndPrintLogins} from './startBackendAndPrintLogins';

const port = Number(process.env.PORT ?? 4000);
buildApp('web');
void startBackendAndPrintLogins(port, process.env.SCENARIO ?? 'all-features').then(({url}) =>
  console.log(`\nThe app runs at ${url}/__phone/\n`),
);
