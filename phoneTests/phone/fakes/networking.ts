import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

interface FormPart {
  fieldName?: string;
  headers?: Record<string, string>;
  string?: string;
  uri?: string;
}
interface RequestData {
  string?: string;
  formData?: FormPart[];
}
interface BlobPart {
  type: 'string' | 'blob';
  data: string | BlobRef;
}
interface BlobRef {
  blobId: string;
  offset: number;
  size: number;
}

/** Fake for React Native's network modules. Sends real requests through Node's `fetch`. */
export const createFakeNetworking = (device: Device): NativeModules => {
  const running = new Map<number, AbortController>();
  const blobs = new Map<string, Buffer>();
  const read = ({blobId, offset, size}: BlobRef) => blobs.get(blobId)!.subarray(offset, offset + size);

  function makeForm(parts: FormPart[]): FormData {
    const form = new FormData();
    for (const {fieldName, headers = {}, string, uri} of parts) {
      const disposition = headers['content-disposition'] ?? '';
      const name = fieldName ?? /\bname="([^"]*)"/.exec(disposition)?.[1] ?? '';
      if (uri === undefined) {
        form.append(name, string ?? '');
        continue;
      }
      const content = device.storage.files.get(uri);
      if (!content) throw new Error(`Could not retrieve file for uri ${uri}`);
      const type = headers['content-type'];
      form.append(name, new Blob([new Uint8Array(content)], {type}), /filename="([^"]*)"/.exec(disposition)?.[1]);
    }
    return form;
  }

  async function send(
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: RequestData,
    responseType: string,
  ): Promise<void> {
    const controller = new AbortController();
    running.set(id, controller);
    try {
      const form = data.formData && makeForm(data.formData);
      const response = await fetch(url, {
        method,
        headers: form ? headers.filter(([name]) => name.toLowerCase() !== 'content-type') : headers,
        body: method === 'GET' ? undefined : (form ?? data.string),
        signal: controller.signal,
      });
      const content = Buffer.from(await response.arrayBuffer());
      device.emit('didReceiveNetworkResponse', [
        id,
        response.status,
        Object.fromEntries(response.headers),
        response.url,
      ]);
      if (responseType === 'blob') {
        const blobId = `answer-${id}`;
        blobs.set(blobId, content);
        device.emit('didReceiveNetworkData', [id, {blobId, offset: 0, size: content.length}]);
      } else if (content.length > 0) {
        device.emit('didReceiveNetworkData', [id, content.toString(responseType === 'base64' ? 'base64' : 'utf8')]);
      }
      device.emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      if (!controller.signal.aborted) device.emit('didCompleteNetworkResponse', [id, String(error), false]);
    } finally {
      running.delete(id);
    }
  }

  return {
    Networking: {
      sendRequest: (...request: Parameters<typeof send>) => void send(...request),
      abortRequest: (id: number) => running.get(id)?.abort(),
      clearCookies: (callback: (isCleared: boolean) => void) => callback(false),
    },
    BlobModule: {
      getConstants: () => ({BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'com.example.blobs'}),
      addNetworkingHandler() {},
      createFromParts(parts: BlobPart[], id: string) {
        const contents = parts.map(({data}) => (typeof data === 'string' ? Buffer.from(data) : read(data)));
        blobs.set(id, Buffer.concat(contents));
      },
      release: (id: string) => void blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: (blob: BlobRef) => device.resolveLater(() => read(blob).toString('utf8')),
      readAsDataURL: (blob: BlobRef & {type?: string}) =>
        device.resolveLater(
          () => `data:${blob.type ?? 'application/octet-stream'};base64,${read(blob).toString('base64')}`,
        ),
    },
    RNCNetInfo: {
      getCurrentState: () =>
        device.resolveLater({type: 'wifi', isConnected: true, isInternetReachable: true, details: {}}),
      configure() {},
    },
  };
};
