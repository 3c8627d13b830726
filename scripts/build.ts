import {buildApp} from './buildApp';

const name = process.argv[2];
if (name !== 'web' && name !== 'android') throw new Error('Usage: build.ts web|android');
buildApp(name);
