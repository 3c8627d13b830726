export const BACKEND_HOST = 'localhost:4000';

/**
 * Placeholder for the backend's own address in seeds, responses and the built app. When the backend sends text, it
 * replaces the placeholder's host with the host of the request, because emulators reach the backend under a different
 * address.
 */
export const BACKEND_ORIGIN = `http://${BACKEND_HOST}`;
