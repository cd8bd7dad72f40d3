import { parseAndCheckUrl } from './parseAndCheckUrl'
import { videoPlatforms } from './videoPlatforms'

/** Whether a link names its film by a code that only the platform can read, as those that apps share. */
export const isCodedLink = (link: string): boolean =>
  Object.values(videoPlatforms).some(
    ({ shortLinks }) => shortLinks?.areReadable === false && parseAndCheckUrl(link, shortLinks)
  )
