declare module 'maplibre-gl/dist/maplibre-gl-csp.js' {
  import * as engine from 'maplibre-gl';

  export {engine as default};
}

declare module 'maplibre-gl/dist/maplibre-gl-csp-worker.js';

declare namespace NodeJS {
  interface Require {
    /** Bundles the file as a worker script and returns its URL. */
    unstable_resolveWorker(file: string): string;
  }
}
