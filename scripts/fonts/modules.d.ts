declare module 'subset-font' {
  interface Options {
    targetFormat: 'truetype';
    variationAxes?: Record<string, number>;
    keepFeatures?: string[];
    noHinting?: boolean;
    keepAllGlyphs?: boolean;
  }
  function subsetFont(font: Buffer, text: string | undefined, options: Options): Promise<Buffer>;
  export = subsetFont;
}

declare module 'svg2ttf' {
  function svg2ttf(font: string, options: {ts: number}): {buffer: Uint8Array};
  export = svg2ttf;
}
