import { COUNTRY, Countries, SupportedLocales } from '../../base/constants/build'
import { ListingCreationSteps, MY_LISTING_ISSUE_CODE } from '../../base/constants/listings'
import { MediaStatusCodes } from '../../base/constants/media'

interface Titled {
  localizedTitle?: string
  titles?: { en?: string; th?: string } | null
}

/**
 * Returns the title in the app's language, with the other language as a fallback. Only Thai listings have two titles.
 */
export function getListingTitle({ localizedTitle, titles }: Titled, locale: string): string | undefined {
  if (COUNTRY !== Countries.Th) return localizedTitle
  const { en, th } = titles ?? {}
  return (locale === SupportedLocales.Th ? th || en : en || th) || localizedTitle
}

interface Photo {
  id?: number
  statusCode?: string
}

interface Pictured<P extends Photo> {
  media?: { cover?: P | null; listing?: readonly P[] | null; property?: readonly P[] | null } | null
}

/** Returns the cover or, if it is suspended, the first photo that can replace it. */
export function getCoverPhoto<P extends Photo>({ media }: Pictured<P>): P | undefined {
  const photos = [media?.cover, ...(media?.listing ?? []), ...(media?.property ?? [])]
  return photos.find(photo => photo && photo.statusCode !== MediaStatusCodes.Susp) ?? undefined
}

type Step = (typeof ListingCreationSteps)[keyof typeof ListingCreationSteps]

const { COVER_PHOTO, SUSPENDED_PHOTO, MISSING_REQUIRED_FIELDS, MISSING_POSTAL_CODE_FIELD } = MY_LISTING_ISSUE_CODE

const stepOf: Partial<Record<string, Step>> = {
  [MISSING_POSTAL_CODE_FIELD]: ListingCreationSteps.Location,
  [COVER_PHOTO]: ListingCreationSteps.Gallery,
  [SUSPENDED_PHOTO]: ListingCreationSteps.Gallery,
  [MISSING_REQUIRED_FIELDS]: ListingCreationSteps.Details
}

/** Returns the editor step in which the agent can fix the listing's first issue. */
export function issueListingRoute(
  { media }: { media?: { cover?: unknown } | null },
  issues: readonly { code: string }[] | null | undefined
): Step {
  const code = issues?.[0]?.code ?? ''
  if (code !== COVER_PHOTO && !media?.cover) return ListingCreationSteps.Gallery
  return stepOf[code] ?? ListingCreationSteps.Preview
}

/** Whether a delisted listing can be resumed, because it hasn't expired yet. `expiry` is in seconds. */
export const getIsResumeAction = (expiry: number | null | undefined): boolean => (expiry ?? 0) * 1000 > Date.now()
