import {NativeModules} from 'react-native';

interface ShareAttachmentsModule {
  present(request: object): Promise<unknown>;
  clean(): Promise<unknown>;
}

/** Throws if the host app doesn't include the native module. */
export function getShareModule(): ShareAttachmentsModule {
  const {ShareAttachmentsModule: module} = NativeModules;
  if (!module) throw new Error('The native module "ShareAttachmentsModule" is not linked');
  return module;
}
