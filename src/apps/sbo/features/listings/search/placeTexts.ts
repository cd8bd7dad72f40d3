import { localize } from '../../../base/formats/localize'
import { getIconName } from '../../../base/places/getIconName'
import { translate } from '../../../base/texts/translate'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import type { PlaceLevel, SuggestedPlace } from '../../../stores/places/SuggestedPlace'

const levels = [5, 3, 2, 1] as const

const hasId = (level?: PlaceLevel | null) => Boolean(level?.nanoId) || Number(level?.id) > 0
const levelOf = (row: SuggestedPlace) => levels.find(number => hasId(row[`level${number}`]))
const nameOf = (level?: PlaceLevel | null) => localize(level?.text)

export interface PlaceTexts {
  iconName: GlyphName
  title: string
  /** Type of the place, with a leading dash, such as " - District". */
  titleType?: string
  subtitle?: string | null
}

const FLAT = 1

/** Texts of a search result if `isNewListingCreation` is true. */
const ListItemTexts = {
  mapLocationIcon(row: SuggestedPlace) {
    const level = levelOf(row)
    return level && { level, propertyTypeCode: row.propertyType?.code ?? FLAT }
  },

  getHeader(row: SuggestedPlace): string {
    const names = levels.flatMap(number => nameOf(row[`level${number}`]) ?? [])
    if (names.length <= 2) return names.join(', ')
    const [first, second, ...rest] = names
    return [`${first} - ${second}`, ...rest].join(', ')
  },

  getSubText(row: SuggestedPlace): string | null | undefined {
    const level = levelOf(row)
    if (!level) return undefined
    if (level === 5) return row.propertyType?.description
    return translate(level === 3 ? 'step1_township' : level === 2 ? 'step1_city' : 'step1_state')
  }
}

/** Texts of a search result if `isNewListingCreation` is false. */
const SuggestionItemTexts = {
  rowIconName: ({ level3 }: SuggestedPlace): GlyphName => (level3 ? 'building' : 'map_pin'),

  rowTitle: ({ level5, level2, level1 }: SuggestedPlace): string | null =>
    nameOf(level5) ?? nameOf(level2) ?? nameOf(level1),

  rowSubtitle({ level3, level2, level1 }: SuggestedPlace): string | null {
    if (level3) return [nameOf(level2), nameOf(level1)].filter(Boolean).join(', ')
    return level2 ? nameOf(level1) : null
  },

  rowTitleType({ level5, level2, level1, propertyType }: SuggestedPlace): string {
    const type = level5 ? propertyType?.description : level2 ? translate('district') : level1 && translate('area')
    return type ? ` - ${type}` : ''
  }
}

export function placeTextsOf(row: SuggestedPlace, isNewListingCreation: boolean): PlaceTexts {
  if (isNewListingCreation) {
    const { mapLocationIcon, getHeader, getSubText } = ListItemTexts
    return {
      iconName: getIconName(mapLocationIcon(row) ?? {}),
      title: getHeader(row),
      subtitle: getSubText(row)
    }
  }
  const { rowIconName, rowTitle, rowTitleType, rowSubtitle } = SuggestionItemTexts
  return {
    iconName: rowIconName(row),
    title: rowTitle(row) ?? '',
    titleType: rowTitleType(row),
    subtitle: rowSubtitle(row)
  }
}
