import { injectViewId } from '@platform/react/injectViewId'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import type { Listing } from '../../../stores/listings/Listing'
import { ListCardHeader } from '../card/ListCardHeader'

interface ListingsGroupProps {
  /** Defaults to the number of reposted listings if `isSuccess` is set. */
  title?: string
  description?: string
  listings: readonly Listing[]
  isSuccess?: boolean
  /** Whether the group is collapsed at first. */
  initialIsHiddenValue?: boolean
}

/** Collapsible list of the listings in a bulk repost that had the same result, such as the same error. */
export function ListingsGroup({
  title,
  description,
  listings,
  isSuccess = false,
  initialIsHiddenValue = false
}: ListingsGroupProps) {
  const { bulkActionResultStyle: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const [isHidden, setHidden] = useState(initialIsHiddenValue)
  const { ChevronDown, ChevronUp, CloseCircled, OkCircled } = IconDorvelle.icons
  const heading = title ?? (isSuccess ? formatMessage({ id: 'bulk_action.reposted' }, { amount: listings.length }) : '')
  return (
    <View {...injectViewId(`listings-group-${isSuccess ? 'success' : 'failure'}`)} style={styles.group}>
      <Touchable
        style={styles.row}
        aria-expanded={!isHidden}
        accessibilityLabel={heading || formatMessage({ id: 'listings.details' })}
        onPress={() => setHidden(!isHidden)}
      >
        <IconDorvelle
          name={isSuccess ? OkCircled : CloseCircled}
          style={isSuccess ? styles.successMark : styles.failureMark}
        />
        <Text type={Text.types.BodyBold2} style={styles.heading}>
          {heading}
        </Text>
        <IconDorvelle name={isHidden ? ChevronDown : ChevronUp} style={styles.chevron} />
      </Touchable>
      {description ? (
        <Text type={Text.types.BodyRegular2} style={styles.reason}>
          {description}
        </Text>
      ) : null}
      {!isHidden &&
        listings.map(listing => (
          <ListCardHeader
            key={listing.id}
            item={listing}
            title={getListingTitle(listing, locale)}
            showPerformance={false}
            showMoreIcon={false}
            containerStyle={styles.listing}
          />
        ))}
    </View>
  )
}
