import {buildApp, type BuildName} from './buildApp';

const buildNames: BuildName[] = ['web', 'android', 'phoneTests'];
const name = buildNames.find(one => one === process.argv[2]);
if (!name) throw new Error(`Usage: build.ts ${buildNames.join('|')}`);
buildApp(name);
