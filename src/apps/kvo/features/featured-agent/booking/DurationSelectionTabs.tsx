import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { MIN_TAB_HEIGHT } from '../../../kit/pages/tabBarMeasures'
import { Text } from '../../../kit/text/Text'
import { getDurationRoutes } from '../../../stores/featured-agent/bookingTabs'
import { DurationTabContent, type DurationTabContentProps } from './DurationTabContent'
import { SlotTabs } from './SlotTabs'
import { useDurations } from './useDurations'

interface DurationSelectionTabsProps extends Omit<DurationTabContentProps, 'tabKey'> {
  index: number
  onIndexChange: (index: number) => void
}

/** Tabs to choose for how long to book a featured-agent slot. */
export const DurationSelectionTabs = observer(({ index, onIndexChange, ...content }: DurationSelectionTabsProps) => {
  const { formatMessage } = useLocalize()
  const tabs = useDurations()
  const keys = tabs?.map(({ tabKey }) => tabKey).join()
  // Depend on the keys, because `tabs` is a new list on every render.
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  const routes = useMemo(() => getDurationRoutes(tabs), [keys])
  // Measured, because swipeable pages don't adapt to the height of their content.
  const [height, setHeight] = useState(180)
  if (!tabs) return null
  if (tabs.length === 0) {
    return (
      <Text id="no-durations" style={styles.nothing}>
        {formatMessage({ id: 'featured_agent.booking.no_durations' })}
      </Text>
    )
  }
  return (
    <View style={{ height: MIN_TAB_HEIGHT + height }}>
      <SlotTabs
        index={index}
        onIndexChange={onIndexChange}
        routes={routes}
        renderScene={tabKey => (
          <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={{ paddingHorizontal: 16 }}>
            <DurationTabContent {...content} tabKey={tabKey} />
          </View>
        )}
      />
    </View>
  )
})

const styles = StyleSheet.create({ nothing: { padding: 16 } })
