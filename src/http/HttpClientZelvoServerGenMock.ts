/** Stands where generated code names a client that it never calls. */
export class HttpClientZelvoServerGenMock {}
