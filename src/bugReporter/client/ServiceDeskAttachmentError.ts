/** Thrown if the ticket was created, but its files couldn't be attached. */
export class ServiceDeskAttachmentError extends Error {
  readonly name = 'ServiceDeskAttachmentError';
}
