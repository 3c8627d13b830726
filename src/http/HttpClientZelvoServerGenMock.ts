/** Placeholder for generated code that needs to reference an HTTP client but never calls it. */
export class HttpClientZelvoServerGenMock {}
