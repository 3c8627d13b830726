import {buildApp} from './buildApp';
import {serve} from './serve';

const port = Number(process.env.PORT ?? 4000);
buildApp('web');
void serve(port, process.env.SCENARIO).then(({url}) => console.log(`\nThe app runs at ${url}\n`));
