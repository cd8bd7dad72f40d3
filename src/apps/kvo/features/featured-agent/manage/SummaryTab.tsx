import { useRef } from 'react'
import { ScrollView, View } from 'react-native'
import type { FeaturedAgentBooking } from '../../../stores/featured-agent/FeaturedAgentSlot'
import type { ManagedSlot } from './ManagedSlot'
import { SummaryTable } from './SummaryTable'

const FRAME_TIME = 16

/** All bookings of the slot, latest first. */
export function SummaryTab({ slotData: { bookings } }: ManagedSlot) {
  const list = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const tables = useRef(new Map<number, View>())
  const viewport = useRef({ height: 0, offset: 0 })

  /** Scrolls an opened table into view once it has rendered. */
  const handleTableHeaderPress = ({ id }: FeaturedAgentBooking, isOpening: boolean) => {
    if (!isOpening) return
    requestAnimationFrame(() => {
      const [table, container] = [tables.current.get(id), content.current]
      if (!table || !container) return
      table.measureLayout(container, (_x, top, _width, height) => {
        const visibleBottom = viewport.current.offset + viewport.current.height
        if (top + height >= visibleBottom) list.current?.scrollTo({ y: top, animated: true })
      })
    })
  }
  return (
    <ScrollView
      ref={list}
      scrollEventThrottle={FRAME_TIME}
      onLayout={({ nativeEvent }) => {
        viewport.current.height = nativeEvent.layout.height
      }}
      onScroll={({ nativeEvent }) => {
        viewport.current.offset = nativeEvent.contentOffset.y
      }}
    >
      <View ref={content} style={{ padding: 16, rowGap: 16 }}>
        {(bookings ?? []).map((booking, index) => (
          <SummaryTable
            key={booking.id}
            ref={table => {
              if (table) tables.current.set(booking.id, table)
              else tables.current.delete(booking.id)
            }}
            bookingData={booking}
            isLatestBooking={index === 0}
            onHeaderPress={handleTableHeaderPress}
          />
        ))}
      </View>
    </ScrollView>
  )
}
