import {readFile} from 'node:fs/promises';
import path from 'node:path';

import mime from 'mime-types';

import type {HttpResponse} from './feature';

const webAppFolder = path.join(__dirname, '../dist/web');

/** Reads the file for each request, so that a new build appears when the page is reloaded. */
async function serveFile(pathname: string): Promise<HttpResponse> {
  const content = await readFile(path.join(webAppFolder, path.normalize(pathname)));
  return {
    type: mime.contentType(path.extname(pathname)) || 'application/octet-stream',
    // Return code as a string, so that the backend can replace its address in it.
    content: /\.(js|html|json)$/.test(pathname) ? content.toString() : content,
  };
}

/**
 * Serves the built web app. Paths that don't match a file are routes in the app, so the server responds with
 * index.html.
 */
export const serveWebApp = (pathname: string): Promise<HttpResponse> =>
  serveFile(pathname)
    .catch(() => serveFile('/index.html'))
    .catch(() => ({
      type: 'text/plain',
      status: 404,
      content: 'The web app is not built. Run: npm run build:web',
    }));
