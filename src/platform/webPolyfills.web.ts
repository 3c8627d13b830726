// A browser has them all.
export {};
