import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { useEffect, useReducer } from 'react'
import { View } from 'react-native'
import { IS_CARD_INFO_TWO_ROWS_UI_AVAILABLE } from '../../../../base/constants/listingCard'
import { ListingStatusCodes } from '../../../../base/constants/listings'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Button } from '../../../../kit/button/Button'
import { useTheme } from '../../../../kit/theme'
import { getExpiryMessageId } from '../../../../stores/ad-products/getExpiryMessageId'
import { mapAdProduct } from '../../../../stores/ad-products/mapAdProduct'
import type { Listing } from '../../../../stores/listings/Listing'
import { useStore } from '../../../../stores/StoreProvider'
import { activationTitle } from '../../actions/activationActions'
import { useCardActions } from '../../actions/CardActions'
import { isPast } from '../../actions/pastStatuses'
import { convertRepostUnitTime } from '../convertRepostUnitTime'
import { ExpandedTabs } from './ExpandedTabs'
import { expiredProducts } from './expiredProducts'
import { InfoBlock } from './InfoBlock'
import { ListCardExpiry } from './ListCardExpiry'
import { ProductStrip } from './ProductStrip'

const id = 'listing-card'

/** Rerenders every minute, because an open card contains times such as "5 minutes ago". */
function useRenderEachMinute() {
  const [, rerender] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    const clock = setInterval(rerender, 60_000)
    return () => clearInterval(clock)
  }, [])
}

/** Details of an open card: available products, past ones, and facts about the listing. */
export const ExpandedCard = observer(({ listing }: { listing: Listing }) => {
  useRenderEachMinute()
  const { features } = useStore()
  const { listingCardExpanded: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const actions = useCardActions()(listing)
  const isActive = listing.statusCode === ListingStatusCodes.Active
  const isDraft = listing.statusCode === ListingStatusCodes.Draft
  const { firstPosted, lastPosted, expiry } = listing.dates ?? {}

  // Agents with a separate performance screen don't have the performance tab.
  const hasTabs = !isDraft && features.data.performanceListingInsights !== true
  const details = (
    <>
      {isActive ? (
        <ProductStrip id={id} listing={listing} actions={actions} hasTabs={hasTabs} />
      ) : (
        <Button
          id={`${id}-activate`}
          title={{ name: activationTitle(listing, formatMessage) }}
          withThrottle
          style={styles.activate}
          onPress={() => void actions.activateAdProduct()}
        />
      )}
      {expiredProducts(listing).map(({ productType, time }) => (
        <ListCardExpiry
          key={productType}
          id={id}
          productType={productType}
          time={time}
          icon={mapAdProduct(productType).icon}
          iconStyle={productType === 'repost' ? 'normal' : 'rounded'}
          description={formatMessage(
            { id: getExpiryMessageId(listing, { productType }) },
            { date: convertRepostUnitTime(time, formatMessage) }
          )}
        />
      ))}
      <View style={styles.separator} />
      <InfoBlock
        id={id}
        item={listing}
        isCardInfoTwoRowsUIShown={IS_CARD_INFO_TWO_ROWS_UI_AVAILABLE}
        createdDate={firstPosted?.unix}
        expiryDate={expiry?.unix}
        lastPostedDate={lastPosted?.unix}
        isListingPast={isPast(listing)}
        isSboCrossListed={listing.isSboCrossListed}
      />
    </>
  )
  return (
    <View {...injectViewId(`${id}-expanded`)} style={styles.container}>
      {hasTabs ? <ExpandedTabs listing={listing}>{details}</ExpandedTabs> : details}
    </View>
  )
})
