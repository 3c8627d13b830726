import {buildApp} from './buildApp';

const platform = process.argv[2];
if (platform !== 'web' && platform !== 'android') throw new Error('Usage: build.ts web|android');
buildApp(platform);
