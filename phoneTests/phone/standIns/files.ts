/*
 * Keeps file contents as buffers in a map on the device, keyed by uri. File objects hold only
 * their uri, so two objects with the same uri see the same contents. Pictures of views don't show
 * what is on the screen: `makePhoto` supplies their bytes, and `device.addFile` takes them in.
 */
import {createHash} from 'node:crypto';

import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {SharedObject} from '../SharedObject';
import {makePhoto} from './camera';

/** The app's files and the pictures of its views. */
export const files = (device: Device): NativeModules => {
  const {files: contents} = device.memory;
  class FilePath extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
  }
  let lastPicture = 0;
  // The format only affects the file's extension, not its bytes. A first call without a format is
  // named `ReactNative-snapshot-image-1.png`.
  const takePicture = ({format = 'png'}: {format?: string}) => {
    lastPicture += 1;
    return device.later(() => device.addFile(`ReactNative-snapshot-image-${lastPicture}.${format}`, makePhoto()), 60);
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
          // The file has to exist, because `update` throws when it gets undefined.
          return createHash('md5').update(contents.get(this.uri)!).digest('hex');
        }
        create() {
          // Empties a file that already exists.
          contents.set(this.uri, Buffer.alloc(0));
        }
        write(text: string) {
          contents.set(this.uri, Buffer.from(text));
        }
        delete() {
          contents.delete(this.uri);
        }
        /**
         * Both uris share one buffer afterwards. That works because `write` puts a new buffer into
         * the map and never changes the old one.
         */
        copy(to: FilePath) {
          return device.later(() => void contents.set(to.uri, contents.get(this.uri)!));
        }
        textSync() {
          return String(contents.get(this.uri));
        }
        text() {
          return device.later(() => this.textSync());
        }
        bytes() {
          // Copies the bytes, so that changes by the app don't reach the stored file.
          return device.later(() => new Uint8Array(contents.get(this.uri)!));
        }
      },
      FileSystemUploadTask: SharedObject,
      FileSystemDownloadTask: SharedObject,
      FileSystemWatcher: SharedObject,
    },
    RNViewShot: {
      captureRef: (_view: number, options: object) => takePicture(options),
      captureScreen: takePicture,
      releaseCapture() {},
    },
  };
};
