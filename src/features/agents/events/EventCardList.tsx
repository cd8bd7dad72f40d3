import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { CardRow } from '../parts/CardRow'
import { DefaultEvent } from './DefaultEvent'
import { EventCard, type EventCardProps } from './EventCard'

export type EventCardItem = Omit<EventCardProps, 'onPress' | 'testID'> & { id?: number | string }

interface EventCardListProps {
  events: readonly EventCardItem[]
  onPress?: (id: number | string) => void
}

export const EventCardList = memo(function EventCardList({ events, onPress }: EventCardListProps) {
  return (
    <CardRow
      testID="event-card-list"
      items={events}
      renderItem={({ id = '', ...item }) => (
        <EventCard
          testID={`event-card-${id}`}
          style={styles.card}
          FallbackImage={DefaultEvent}
          onPress={onPress && (() => onPress(id))}
          {...item}
        />
      )}
    />
  )
})

const styles = StyleSheet.create({ card: { minHeight: 260 } })
