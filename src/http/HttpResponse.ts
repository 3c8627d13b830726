export class HttpResponse<Body = unknown> {
  constructor(
    readonly status: number,
    readonly headers: Headers,
    readonly body: Body,
  ) {}
}
