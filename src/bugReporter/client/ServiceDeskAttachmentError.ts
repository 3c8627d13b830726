/** The request stands on the service desk, but without its files. */
export class ServiceDeskAttachmentError extends Error {
  readonly name = 'ServiceDeskAttachmentError';
}
