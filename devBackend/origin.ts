export const BACKEND_HOST = 'localhost:4000';

/**
 * Stands for the backend's own address in seeds, in replies and in the built app.
 * Whatever leaves the backend names the host that was asked for in its place.
 */
export const BACKEND_ORIGIN = `http://${BACKEND_HOST}`;
