/** An error that knows its class name: minifying changes the class's own. */
export abstract class HttpError extends Error {
  constructor(message: string) {
    super(message);
    this.name = this.getClassName();
  }

  abstract getClassName(): string;
}
