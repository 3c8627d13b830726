import type {IncomingMessage} from 'node:http';
import {arrayBuffer} from 'node:stream/consumers';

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

async function parseForm(form: FormData): Promise<ParsedRequestBody> {
  const value: Record<string, string> = {};
  const files: UploadedFile[] = [];
  const logged: object[] = [];
  for (const [name, part] of form) {
    if (typeof part === 'string') {
      value[name] = part;
      logged.push({name, value: part});
    } else {
      const file = {name, fileName: part.name, type: part.type, size: part.size};
      files.push({...file, content: Buffer.from(await part.arrayBuffer())});
      logged.push(file);
    }
  }
  return {value, files, logged};
}

export async function readRequestBody(request: IncomingMessage): Promise<ParsedRequestBody> {
  const type = request.headers['content-type'] ?? '';
  const body = new Response(await arrayBuffer(request), {headers: {'content-type': type}});
  if (type.startsWith('multipart/form-data')) return parseForm((await body.formData()) as unknown as FormData);
  const text = await body.text();
  let value: unknown = text || null;
  try {
    value = text ? JSON.parse(text) : null;
  } catch {
    // Keep invalid JSON as text. The request log shows the text, and the handler's schema rejects it.
  }
  return {value, files: [], logged: value};
}
