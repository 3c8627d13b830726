/** Error with a class name that survives minification. */
export abstract class HttpError extends Error {
  constructor(message: string) {
    super(message);
    this.name = this.getClassName();
  }

  abstract getClassName(): string;
}
