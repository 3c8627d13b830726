import type {IncomingMessage} from 'node:http';

import busboy from 'busboy';

import type {UploadedFile} from './feature';

export interface ParsedRequestBody {
  /** Parsed JSON, the fields of a form, or the raw text of any other body. Null if there was no body. */
  value: unknown;
  files: UploadedFile[];
  /**
   * The body for the request log. For a multipart form, this is a list of all parts, including the files without their
   * content.
   */
  logged: unknown;
}

async function readStream(stream: AsyncIterable<Buffer>): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of stream) chunks.push(chunk);
  return Buffer.concat(chunks);
}

function readMultipartForm(request: IncomingMessage): Promise<ParsedRequestBody> {
  return new Promise((resolve, reject) => {
    const fields: Record<string, string> = {};
    const parts: object[] = [];
    const files: Promise<UploadedFile>[] = [];
    const form = busboy({headers: request.headers, defParamCharset: 'utf8'});
    form.on('file', (name, stream, {filename, mimeType}) => {
      const part = {name, fileName: filename ?? '', type: mimeType, size: 0};
      parts.push(part);
      files.push(
        readStream(stream).then(content => {
          part.size = content.length;
          return {...part, content};
        }),
      );
    });
    form.on('field', (name, value) => {
      fields[name] = value;
      parts.push({name, value});
    });
    form.on('error', reject);
    form.on('close', () =>
      Promise.all(files).then(received => resolve({value: fields, files: received, logged: parts}), reject),
    );
    request.on('error', reject);
    request.pipe(form);
  });
}

export async function readRequestBody(request: IncomingMessage): Promise<ParsedRequestBody> {
  if (request.headers['content-type']?.startsWith('multipart/form-data')) return readMultipartForm(request);
  const text = (await readStream(request)).toString();
  let value: unknown = text || null;
  try {
    value = text ? JSON.parse(text) : null;
  } catch {
    // Keep invalid JSON as text. The request log shows the text, and the handler's schema rejects it.
  }
  return {value, files: [], logged: value};
}
