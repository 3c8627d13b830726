declare module '*.png' {
  const source: number;
  export {source as default};
}
