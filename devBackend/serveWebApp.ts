import {readFile} from 'node:fs/promises';
import path from 'node:path';

import mime from 'mime-types';

import type {HttpResponse} from './feature';

/** Reads the file for each request, so that a new build appears when the page is reloaded. */
async function serveFile(file: string): Promise<HttpResponse> {
  const content = await readFile(file);
  return {
    type: mime.contentType(path.extname(file)) || 'application/octet-stream',
    content: /\.(js|html|json)$/.test(file) ? content.toString() : content,
  };
}

/**
 * Serves the built web app. Paths that don't match a file are routes in the app, so the server responds with
 * index.html.
 */
export async function serveWebApp(root: string, pathname: string): Promise<HttpResponse> {
  const file = path.join(root, path.normalize(pathname));
  const isFile = path.extname(file) !== '' && file.startsWith(root + path.sep);
  const page = isFile ? await serveFile(file).catch(() => undefined) : undefined;
  return (
    page ??
    serveFile(path.join(root, 'index.html')).catch(() => ({
      type: 'text/plain',
      status: 404,
      content: 'The web app is not built. Run: npm run build:web',
    }))
  );
}
