import {createHash} from 'node:crypto';

import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {SharedObject} from '../SharedObject';
import {createCameraPhoto} from './camera';

/** Fakes for the file system and for screenshots of views. */
export const createFakeFileSystem = (device: Device): NativeModules => {
  const {files: contents} = device.storage;
  class FilePath extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
  }
  let lastScreenshot = 0;
  const takeScreenshot = ({format = 'png'}: {format?: string}) => {
    lastScreenshot += 1;
    return device.resolveLater(
      () => device.addCacheFile(`ReactNative-snapshot-image-${lastScreenshot}.${format}`, createCameraPhoto()),
      60,
    );
  };
  return {
    FileSystem: {
      cacheDirectory: 'file:///data/user/0/com.example/cache/',
      documentDirectory: 'file:///data/user/0/com.example/files/',
      bundleDirectory: 'asset:///',
      FileSystemDirectory: FilePath,
      FileSystemFile: class extends FilePath {
        get exists() {
          return contents.has(this.uri);
        }
        get md5() {
          return createHash('md5').update(contents.get(this.uri)!).digest('hex');
        }
        create() {
          contents.set(this.uri, Buffer.alloc(0));
        }
        write(text: string) {
          contents.set(this.uri, Buffer.from(text));
        }
        delete() {
          contents.delete(this.uri);
        }
        copy(to: FilePath) {
          return device.resolveLater(() => void contents.set(to.uri, contents.get(this.uri)!));
        }
        textSync() {
          return String(contents.get(this.uri));
        }
        text() {
          return device.resolveLater(() => this.textSync());
        }
        bytes() {
          return device.resolveLater(() => new Uint8Array(contents.get(this.uri)!));
        }
      },
      FileSystemUploadTask: SharedObject,
      FileSystemDownloadTask: SharedObject,
      FileSystemWatcher: SharedObject,
    },
    RNViewShot: {
      captureRef: (_view: number, options: object) => takeScreenshot(options),
      captureScreen: takeScreenshot,
      releaseCapture() {},
    },
  };
};
