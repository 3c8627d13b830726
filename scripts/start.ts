import {buildApp} from './buildApp';
import {startBackendAndPrintLogins} from './startBackendAndPrintLogins';

// Include the design kit's gallery at /kit-gallery, for developers and browser tests.
process.env.EXPO_PUBLIC_KIT_GALLERY ??= '1';
const port = Number(process.env.PORT ?? 4000);
buildApp('web');
void startBackendAndPrintLogins(port, process.env.SCENARIO ?? 'all-features').then(({url}) =>
  console.log(`\nThe app runs at ${url}/__phone/\n`),
);
