import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { memo } from 'react'
import { View } from 'react-native'
import { isSG } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { capitalizeFirstLetter } from '../../../base/formats/strings'
import { CustomHighlightedText } from '../../../kit/text/CustomHighlightedText'
import { HighlightedText } from '../../../kit/text/HighlightedText'
import type { ListingSuggestion } from '../stores/suggestions'
import { Pill } from './Pill'
import { SuggestionRow } from './SuggestionRow'

const NO_STRING_AVAILABLE = 'N/A'

export interface SuggestionProps<Item> {
  item?: Item
  index: number
  /** Typed text, which is highlighted. */
  value?: string
  onPress: (item: Item) => void
}

function addressOf({ location: { fullAddress = '', postalCode = '', districtText = '' } = {} }: ListingSuggestion) {
  const code = fullAddress.includes(postalCode) ? '' : postalCode
  // Look for the district as a separate part of the address, because a street name may contain the district's name.
  const district = isSG && !fullAddress.split(', ').includes(districtText) ? districtText : ''
  return [fullAddress, code, district].filter(Boolean).join(' ').trim()
}

const factsOf = ({ sizes, price, typeCode }: ListingSuggestion) =>
  [
    sizes?.floorArea?.[0]?.text ?? sizes?.landArea?.[0]?.text ?? '',
    price?.pretty ?? '',
    capitalizeFirstLetter(typeCode ?? '') ?? ''
  ].join(' • ')

export const ListingSuggestionItem = memo(
  ({ item, index, value = '', onPress }: SuggestionProps<ListingSuggestion>) => {
    const { formatMessage } = useLocalize()
    if (!item?.listingId) return null
    return (
      <SuggestionRow index={index} onPress={() => onPress(item)}>
        <View {...injectViewId('title')}>
          <CustomHighlightedText
            prefix
            value={value}
            text={item.localizedTitle || item.property?.name || NO_STRING_AVAILABLE}
            numberOfLines={1}
            baseStyle="body/s"
            highlightedStyle="label/s"
          />
        </View>
        <Text {...injectViewId('body')} typography="body/xs" numberOfLines={2}>
          {addressOf(item) || NO_STRING_AVAILABLE}
        </Text>
        <Text {...injectViewId('row-1')} typography="body/xs" numberOfLines={1}>
          {factsOf(item)}
        </Text>
        <View {...injectViewId('row-2')}>
          <HighlightedText
            value={value}
            regex={value}
            text={formatMessage({ id: 'lead.details.listing.id' }, { listingId: item.listingId })}
            baseStyle="body/xs"
            highlightedStyle="label/s"
          />
        </View>
        <Pill item={item} />
      </SuggestionRow>
    )
  }
)
