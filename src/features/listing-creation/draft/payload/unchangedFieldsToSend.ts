import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { BuildProfile } from '@platform/build/BuildProfile'
import { listerContacts } from './offerSections'
import type { EarlierDraft } from './PayloadSource'

type Field = keyof ListingCreationEntity

/** Fields of each headline and description. A text is always sent together with its language and its marketplace. */
const texts: Field[][] = (['primary', 'secondary'] as const).flatMap(place =>
  (['Headline', 'Description'] as const).map(kind =>
    (['Text', 'Locale', 'Brand'] as const).map(part => `${place}${kind}${part}` as const)
  )
)
const lister: Field[][] = [...listerContacts.map(([, field]) => [field]), ['listerLicense', 'listerType']]

/** Returns unchanged fields that share a list in the payload with a changed one. Lists are always sent whole. */
export function unchangedFieldsToSend(
  draft: ListingCreationEntity,
  earlier: readonly EarlierDraft[],
  profile: BuildProfile
): Field[] {
  const isChanged = (fields: Field[]) => fields.some(field => earlier.some(each => each.draft[field] !== draft[field]))
  // In Singapore, a listing has only one headline and one description, so a changed text has no others to be sent with.
  const lists = profile === BuildProfile.Singapore ? [lister] : [texts, lister]
  return lists.filter(list => list.some(isChanged)).flatMap(list => list.filter(item => !isChanged(item)).flat())
}
