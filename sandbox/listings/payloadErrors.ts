import type { ListingPayload, ListingText } from '@service/wrapper-listings/Listing'
import type { World } from '../data/World'

const phoneNumber = /\d(?:[\s-]?\d){6,}/

/** Returns the reasons why the service rejects a listing, by path in the payload. */
export function payloadErrors(
  world: World,
  { headlines, descriptions, project }: ListingPayload
): Record<string, string> {
  const verified = project?.metaByType.verified
  return Object.fromEntries([
    ...textErrors('headlines', headlines),
    ...textErrors('descriptions', descriptions),
    ...(project?.type === 'verified' && verified?.id !== undefined && !world.projects.get(verified.id)
      ? [['project.metaByType.verified.id', 'The project is unknown']]
      : [])
  ])
}

const textErrors = (name: string, texts: ListingText[] = []) =>
  texts.flatMap(({ text }, index) => {
    const error = !text?.trim()
      ? 'The text is empty'
      : phoneNumber.test(text)
        ? 'Phone numbers are not allowed'
        : undefined
    return error ? [[`${name}.${index}.text`, error]] : []
  })
