import {readFile} from 'node:fs/promises';
import path from 'node:path';

import mime from 'mime-types';

import type {Page} from './feature';

/** The address that the build writes into the scripts; the one that was asked for takes its place. */
const BUILT_HOST = 'localhost:4000';

/** Serves the built app. An address without a file is one of the app's own, and the app itself answers it. */
export class WebApp {
  private readonly pages = new Map<string, Promise<Page>>();

  constructor(private readonly root: string) {}

  async serve(pathname: string, host: string): Promise<Page> {
    const file = path.join(this.root, path.normalize(pathname));
    const isFile = path.extname(file) !== '' && file.startsWith(this.root + path.sep);
    const page = isFile ? await this.load(file, host).catch(() => undefined) : undefined;
    return (
      page ??
      this.load(path.join(this.root, 'index.html'), host).catch(() => ({
        type: 'text/plain',
        status: 404,
        content: 'The web app is not built. Run: npm run build:web',
      }))
    );
  }

  private load(file: string, host: string): Promise<Page> {
    const key = `${host} ${file}`;
    let page = this.pages.get(key);
    if (!page) {
      page = readFile(file).then(content => ({
        type: mime.contentType(path.extname(file)) || 'application/octet-stream',
        content: /\.(js|html)$/.test(file) ? content.toString().replaceAll(BUILT_HOST, host) : content,
      }));
      this.pages.set(key, page);
      page.catch(() => this.pages.delete(key));
    }
    return page;
  }
}
