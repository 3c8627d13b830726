declare module 'maplibre-gl/dist/maplibre-gl-csp.js' {
  import * as engine from 'maplibre-gl';

  export {engine as default};
}

declare module 'maplibre-gl/dist/maplibre-gl-csp-worker.js';

declare namespace NodeJS {
  interface Require {
    /** The bundler makes a worker script of the file and gives its address. */
    unstable_resolveWorker(file: string): string;
  }
}
