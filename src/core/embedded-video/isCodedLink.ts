import { parseAndCheckUrl } from './parseAndCheckUrl'
import { videoPlatforms } from './videoPlatforms'

/** Whether a link identifies its video by a code that only the platform can resolve, like links shared from apps. */
export const isCodedLink = (link: string): boolean =>
  Object.values(videoPlatforms).some(
    ({ shortLinks }) => shortLinks?.areReadable === false && parseAndCheckUrl(link, shortLinks)
  )
