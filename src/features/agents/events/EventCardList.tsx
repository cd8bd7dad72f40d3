import { LongList } from '@vimble/list/LongList'
import { useVimble } from '@vimble/packages/agent-profile'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { DefaultEvent } from './DefaultEvent'
import { EventCard, type EventCardProps } from './EventCard'

export type EventCardItem = Omit<EventCardProps, 'onPress' | 'testID'> & { id?: number | string }

interface EventCardListProps {
  events: readonly EventCardItem[]
  onPress?: (id: number | string) => void
}

/** Events in a row that reaches from edge to edge of the screen. */
export const EventCardList = memo(function EventCardList({ events, onPress }: EventCardListProps) {
  const { spacing } = useVimble()
  return (
    <View style={{ marginHorizontal: -spacing('x4') }}>
      <LongList
        testID="event-card-list"
        horizontal
        showsHorizontalScrollIndicator={false}
        data={events}
        keyExtractor={({ id }, index) => (id ? String(id) : `idx-${index}`)}
        ItemSeparatorComponent={() => <View style={{ width: spacing('x3') }} />}
        contentContainerStyle={{ paddingHorizontal: spacing('x4'), paddingBottom: spacing('x1') }}
        renderItem={({ item: { id = '', ...item } }) => (
          <EventCard
            testID={`event-card-${id}`}
            style={styles.card}
            FallbackImage={DefaultEvent}
            onPress={onPress && (() => onPress(id))}
            {...item}
          />
        )}
      />
    </View>
  )
})

const styles = StyleSheet.create({ card: { minHeight: 260 } })
