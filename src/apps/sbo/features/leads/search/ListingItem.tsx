import { memo } from 'react'
import { getPrice } from '../../../base/listing-labels/listingLabels'
import { translate } from '../../../base/texts/translate'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { Icon } from '../../../kit/icons/Icon'
import { Colors } from '../../../kit/styles/Colors'
import { MarkedText } from '../../../kit/text/MarkedText'
import { Text } from '../../../kit/text/Text'
import type { LeadListing } from '../../../stores/leads/Lead'
import type { ResultProps } from './EnquirerItem'
import { Highlighted } from './Highlighted'
import { createRegexText } from './patterns'
import { Line, ResultRow, Title } from './ResultRow'

const rooms = (count: string | null | undefined, iconName: GlyphName) =>
  count ? (
    <Text>
      {count} <Icon iconName={iconName} style={{ fontSize: 14 }} />
    </Text>
  ) : undefined

const status = (text?: string | null) =>
  text === 'online' ? (
    <Text style={{ color: Colors.justExtendedBorderColor }}>
      {translate('lead_management_search_listing_status_active')}
    </Text>
  ) : (
    translate('lead_management_search_listing_status_inactive')
  )

/** A search result for a listing. */
export const ListingItem = memo(({ item, value = '', onPress, testIdPrefix }: ResultProps<LeadListing>) => {
  if (!item?.id) return null
  const { formattedTitle, location, propertyType, bedroom, bathroom, builtUp, landArea, channel } = item
  const home = [rooms(bedroom?.text, 'bed'), rooms(bathroom?.text, 'bath'), builtUp?.text || landArea?.text]
  return (
    <ResultRow onPress={onPress} testIdPrefix={testIdPrefix}>
      <Title testID={`${testIdPrefix}-title-label`}>
        {formattedTitle ? <Highlighted value={value} text={formattedTitle} /> : 'N/A'}
      </Title>
      <Line testID={`${testIdPrefix}-address-label`} parts={[location?.formattedAddress || 'N/A']} />
      <Line testID={`${testIdPrefix}-propertyinfo-1-label`} parts={[propertyType?.text, ...home].filter(Boolean)} />
      <Line
        testID={`${testIdPrefix}-propertyinfo-2-label`}
        parts={[
          channel?.text,
          getPrice(item),
          <Text key="id">
            {translate('lead_management_sbo_id')}
            <MarkedText text={String(item.id)} pattern={createRegexText(value)} />
          </Text>,
          status(item.status?.text)
        ]}
      />
    </ResultRow>
  )
})
