import type { AgentMediaAnswer } from '@service/media/MediaUpload'

/** Its cause is the first failure. */
export class SomeUploadsFailedError extends Error {
  override name = 'SomeUploadsFailedError'

  /** `answers`: in the order of the files, without one for each that has not arrived. Those alone are to be sent again. */
  constructor(
    readonly answers: (AgentMediaAnswer | undefined)[],
    cause: unknown
  ) {
    super('Not every file could be uploaded', { cause })
  }
}
