import {buildApp} from './buildApp';
import {serveApp} from './serveApp';

// Developers and browser tests see everything the app is drawn with at /kit-gallery.
process.env.EXPO_PUBLIC_KIT_GALLERY ??= '1';
const port = Number(process.env.PORT ?? 4000);
buildApp('web');
void serveApp(port, process.env.SCENARIO ?? 'all-features').then(({url}) => console.log(`\nThe app runs at ${url}\n`));
