import type {HttpError} from './HttpError';

type ErrorClass<ErrorType> = abstract new (...args: never[]) => ErrorType;

const getClassName = (prototype: unknown): string | undefined => (prototype as HttpError | null)?.getClassName?.();

export const HttpErrorUtils = {
  /**
   * Compares class names instead of using `instanceof`, so that errors from a second copy of these classes match as
   * well.
   */
  isInstanceOf<ErrorType>(error: unknown, errorClass: ErrorClass<ErrorType>): error is ErrorType {
    const className = getClassName(errorClass.prototype);
    if (!className || !(error instanceof Error)) return false;
    for (let level = Object.getPrototypeOf(error); getClassName(level); level = Object.getPrototypeOf(level)) {
      if (getClassName(level) === className) return true;
    }
    return false;
  },
};
