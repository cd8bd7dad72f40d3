import { injectViewId } from '@platform/react/injectViewId'
import { Ai3StarsSparklesFill } from '@vimble/icons/Ai3StarsSparklesFill'
import { Icon, Text } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { StyleSheet, View } from 'react-native'
import { getCountryCurrency } from '../../../base/constants/countries'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberToCurrency } from '../fields/entry/currency'
import { checkConditionalRendering } from '../rules/conditions'
import { EventsActions, ListingActions } from '../store/actions'
import { PriceInsightsStatus as Status } from '../store/states'
import { useLcv3Selector, useLcv3Store, useStoreValue } from '../store/useLcv3Store'
import { TrackingEventLabel } from '../tracking/events'
import { trackPriceInsightsEvent } from '../tracking/trackers'
import { calculateGrowthPercentage, getComparison, getReferencePrice, getReferencePrices } from './comparePrices'
import { Details, IndicatorColors } from './Details'
import { GraphPlaceholder } from './GraphPlaceholder'
import { NoPriceInsights } from './NoPriceInsights'
import { PriceInsightsAlert } from './PriceInsightsAlert'
import { PriceInsightsButton } from './PriceInsightsButton'
import { GraphType, PriceInsightsGraph } from './PriceInsightsGraph'
import { Skeleton } from './Skeleton'

interface PriceInsightsProps {
  /** Called when the agent requests price insights, and when they accept the suggested price. */
  refetchPriceInsights: (fromButton: boolean, price: number | null) => void
}

const money = (price: number) => `${getCountryCurrency()}\u00a0${numberToCurrency(price)}`

/** Compares the agent's price with the market. */
export function PriceInsights({ refetchPriceInsights }: PriceInsightsProps) {
  const store = useLcv3Store()
  const { formatMessage } = useLocalize()
  const { status, insights } = useLcv3Selector(({ priceInsights }) => priceInsights)
  const currentPrice = useStoreValue('listing.data.price.value')
  const unit = useStoreValue('listing.data.location.unit')
  const isUnitFieldShown = useLcv3Selector(store =>
    checkConditionalRendering(store, 'priceUnitNumberConditionalMapper', false)
  )
  const prices = getReferencePrices(insights)
  const reference = getReferencePrice(prices)
  const isKnown = status === Status.Success

  function getHeader() {
    if (status === Status.Processing) return <Skeleton height={22} />
    if (status === Status.Empty) {
      const id = currentPrice ? 'price_insights.header.title.get_insights' : 'price_insights.header.title.empty'
      return (
        <Text typography="label/l" role="heading">
          {formatMessage({ id })}
        </Text>
      )
    }
    // Without a price there is nothing to compare.
    if (!isKnown || !currentPrice) return null
    return (
      <View style={styles.heading}>
        <Icon icon={Ai3StarsSparklesFill} />
        <Text typography="label/l" role="heading" aria-live="polite" style={styles.title}>
          {getComparison(currentPrice, prices, formatMessage)}
        </Text>
      </View>
    )
  }

  function updatePropertyPrice() {
    const key = 'listing.data.price.value'
    store.listingDispatch({ type: ListingActions.UpdateListingProperty, payload: { key, value: reference } })
    if (store.listing.errors[key]) {
      store.listingDispatch({ type: ListingActions.RemoveFieldError, payload: { field: key } })
    }
    store.eventsDispatch({
      type: EventsActions.UpdateEventProperty,
      payload: { key: 'events.isSuggestedPriceUpdated', value: true }
    })
    refetchPriceInsights(false, reference)
    void trackPriceInsightsEvent(TrackingEventLabel.UpdatePriceInsightsClick, store)
  }

  const figure = (price: number | undefined) => ({ status, subtitle: price ? money(price) : '–' })

  return (
    <View {...injectViewId('price-insights')} aria-busy={status === Status.Processing} style={styles.card}>
      {status === Status.NotAvailable ? (
        <NoPriceInsights />
      ) : (
        <>
          <View style={styles.titleGroup}>
            {getHeader()}
            {isKnown && currentPrice ? (
              <PriceInsightsGraph
                type={prices.estimatedPrice ? GraphType.Estimated : GraphType.Median}
                difference={calculateGrowthPercentage(currentPrice, reference)}
              />
            ) : (
              <GraphPlaceholder text={formatMessage({ id: 'price_insights.your_price' })} />
            )}
          </View>
          {status === Status.Error && <PriceInsightsAlert text={formatMessage({ id: 'price_insights.error' })} />}
          <View style={styles.figures}>
            <Details
              title={formatMessage({ id: 'price_insights.details.estimated' })}
              indicatorColor={prices.estimatedPrice ? IndicatorColors.light : undefined}
              subTitleCaption={
                prices.estimatedPrice && unit ? formatMessage({ id: 'price_insights.this_unit' }) : undefined
              }
              {...figure(prices.estimatedPrice)}
            />
            <Details
              title={formatMessage({ id: 'price_insights.details.median' })}
              indicatorColor={isKnown && !prices.estimatedPrice ? IndicatorColors.light : undefined}
              {...figure(prices.medianPrice)}
            />
            <Details
              title={formatMessage({ id: 'price_insights.details.latest' })}
              {...figure(insights?.transactionsData?.lastTransaction?.price)}
            />
            <Details
              title={formatMessage({ id: 'price_insights.details.similar' })}
              caption={formatMessage({ id: 'price_insights.details.similar_caption' })}
              {...figure(insights?.competitionMedianPrice)}
            />
          </View>
          {isKnown && !prices.estimatedPrice && isUnitFieldShown && (
            <PriceInsightsAlert text={formatMessage({ id: 'price_insights.add_unit' })} />
          )}
          {isKnown && currentPrice !== reference && (
            <Button {...injectViewId('price-insights-take-price')} type="link" onPress={updatePropertyPrice}>
              <Button.Text>
                {formatMessage({ id: 'price_insights.take_price' }, { price: money(reference) })}
              </Button.Text>
            </Button>
          )}
        </>
      )}
      <PriceInsightsButton onPress={refetchPriceInsights} price={currentPrice} status={status} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: '#C1C9D2',
    gap: 16
  },
  titleGroup: { gap: 20 },
  heading: { flexDirection: 'row', gap: 8 },
  title: { flexShrink: 1 },
  figures: { gap: 20 }
})
