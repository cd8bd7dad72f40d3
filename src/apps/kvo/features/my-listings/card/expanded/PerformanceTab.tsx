import { ChartStatisticsFlipchartPresentationGraph2Outline as Chart } from '@vimble/icons/ChartStatisticsFlipchartPresentationGraph2Outline'
import { PeopleUserPersonAvatarFill as Person } from '@vimble/icons/PeopleUserPersonAvatarFill'
import { ShowEyeSeeRevealLookVisibleOutline as Eye } from '@vimble/icons/ShowEyeSeeRevealLookVisibleOutline'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../../base/formats/numbers'
import { Button } from '../../../../kit/button/Button'
import { Loader } from '../../../../kit/Loader'
import { useTheme } from '../../../../kit/theme'
import type { Listing } from '../../../../stores/listings/Listing'
import { useStore } from '../../../../stores/StoreProvider'
import { Suggestion } from '../../suggestions/Suggestion'
import { PerformanceInfoRow } from './PerformanceInfoRow'

const rows = [
  ['totalImpressions', Chart, 'performance.tab.inforow.impressions'],
  ['totalViews', Eye, 'performance.tab.inforow.views'],
  ['totalLeads', Person, 'performance.tab.inforow.leads']
] as const

const directionOf = (now: number, before: number) => (now === before ? undefined : now > before ? 'up' : 'down')

/** A listing's recent performance figures. */
export const PerformanceTab = observer(({ listing }: { listing: Listing }) => {
  const { id: listingId } = listing
  const { listingPerformanceInsightsService: service } = useStore()
  const { listingCardExpanded: styles } = useTheme()
  const { formatMessage } = useLocalize()
  useEffect(() => void service.fetchComparison(listingId), [service, listingId])

  const comparison = service.comparisons[listingId]
  if (!comparison) {
    return (
      <View style={styles.waiting}>
        {service.failed[listingId] ? (
          <>
            <Text typography="body/xs">{formatMessage({ id: 'performance.tab.failed' })}</Text>
            <Button
              id="listing-card-performance-retry"
              type={Button.types.Bordered}
              title={{ name: formatMessage({ id: 'common.refresh' }) }}
              onPress={() => void service.fetchComparison(listingId)}
            />
          </>
        ) : (
          <Loader />
        )}
      </View>
    )
  }
  const { now, before } = comparison
  return (
    <View style={styles.figures}>
      <Text typography="caption/m" color="text/active/secondary">
        {formatMessage({ id: 'performance.tab.period' })}
      </Text>
      {rows.map(([name, icon, title]) => (
        <PerformanceInfoRow
          key={name}
          icon={icon}
          title={formatMessage({ id: title })}
          value={numberWithCommas(now[name])}
          comparedValue={numberWithCommas(before[name])}
          direction={directionOf(now[name], before[name])}
          {...(name === 'totalLeads' && {
            tooltipTitle: formatMessage({ id: title }),
            tooltipDescription: formatMessage({ id: 'performance.tab.inforow.leads_info' })
          })}
        />
      ))}
      <Suggestion listing={listing} />
    </View>
  )
})
