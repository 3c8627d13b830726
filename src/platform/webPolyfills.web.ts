// Browsers don't need any polyfills.
export {};
