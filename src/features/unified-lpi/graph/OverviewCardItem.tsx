import { formatNumber } from '@core/numbers/formatNumber'
import { succeededOr } from '@core/results/Result'
import { Text, useVimble } from '@vimble/packages/insights'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { atom, useAtom, useAtomValue } from 'jotai'
import { Pressable, StyleSheet, type ViewStyle } from 'react-native'
import { OverviewCards } from '../enums'
import { leadSplitResultAtom, overviewResultAtom } from '../state/resultAtoms'
import { selectedCardAtom } from '../state/selectionAtoms'
import { useTexts } from '../texts/useTexts'
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics'
import { CARD_TOTAL_KEY } from './chartData'

const card = themedStyle(
  ({ color, spacing, borderRadius }: Vimble, isSelected: boolean): ViewStyle => ({
    flex: 1,
    alignItems: 'center',
    gap: spacing('x1'),
    paddingVertical: spacing('x3'),
    paddingHorizontal: spacing('x1'),
    borderRadius: borderRadius('medium'),
    borderWidth: isSelected ? 2 : 1,
    // Compensates for the thicker border of the selected card, so that nothing moves.
    margin: isSelected ? 0 : 1,
    borderColor: color(isSelected ? 'border/active/primary' : 'border/active/secondary'),
    backgroundColor: isSelected ? color('fill/neutral/primary') : undefined
  })
)

/** Total of each card. The number of leads comes from another service than views and impressions. */
const totals = {
  impressions: atom(get => succeededOr(get(overviewResultAtom), undefined)?.[CARD_TOTAL_KEY.impressions]),
  views: atom(get => succeededOr(get(overviewResultAtom), undefined)?.[CARD_TOTAL_KEY.views]),
  leads: atom(get => succeededOr(get(leadSplitResultAtom), undefined)?.totalLeads)
}

/** Shows a total, or a dimmed dash until that has loaded. */
function Count({ type }: { type: OverviewCards }) {
  const count = useAtomValue(totals[type])
  const isLoaded = count !== undefined
  return (
    <Text
      typography="label/l"
      numberOfLines={1}
      aria-busy={!isLoaded}
      testID={`${type}-count`}
      style={!isLoaded && styles.unknown}
    >
      {isLoaded ? formatNumber(count) : '–'}
    </Text>
  )
}

/** A card with a metric's total in the period. A press shows the metric's trend in the graph. */
export function OverviewCardItem({ type }: { type: OverviewCards }) {
  const t = useTexts()
  const vimble = useVimble()
  const [selected, select] = useAtom(selectedCardAtom)
  const { trackMetricClick, trackViewTrendBreakdownClick } = useUnifiedLPIAnalytics()
  const isSelected = selected === type

  function press() {
    trackMetricClick({ metric: type })
    if (type !== OverviewCards.Impressions) trackViewTrendBreakdownClick({ metric: type })
    select(type)
  }
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      testID={`overview-card-${type}`}
      style={card(vimble, isSelected)}
      onPress={press}
    >
      <Text typography="caption/xs" numberOfLines={1} testID={`overview-title-${type}`}>
        {t(`unifiedLPI.graph.${type}`)}
      </Text>
      <Count type={type} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ unknown: { opacity: 0.4 } })
