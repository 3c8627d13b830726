import {readFile} from 'node:fs/promises';
import path from 'node:path';

import mime from 'mime-types';

import type {HttpResponse} from './feature';

/**
 * Serves the built web app. Paths that don't match a file are routes in the app, so the server responds with
 * index.html.
 */
export class WebAppServer {
  private readonly pages = new Map<string, Promise<HttpResponse>>();

  constructor(private readonly root: string) {}

  async serve(pathname: string): Promise<HttpResponse> {
    const file = path.join(this.root, path.normalize(pathname));
    const isFile = path.extname(file) !== '' && file.startsWith(this.root + path.sep);
    const page = isFile ? await this.load(file).catch(() => undefined) : undefined;
    return (
      page ??
      this.load(path.join(this.root, 'index.html')).catch(() => ({
        type: 'text/plain',
        status: 404,
        content: 'The web app is not built. Run: npm run build:web',
      }))
    );
  }

  private load(file: string): Promise<HttpResponse> {
    const known = this.pages.get(file);
    if (known) return known;
    const page = readFile(file).then(content => ({
      type: mime.contentType(path.extname(file)) || 'application/octet-stream',
      content: /\.(js|html|json)$/.test(file) ? content.toString() : content,
    }));
    this.pages.set(file, page);
    page.catch(() => this.pages.delete(file));
    return page;
  }
}
