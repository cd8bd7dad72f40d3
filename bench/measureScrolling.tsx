import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { LongList } from '@vimble/list/LongList'
import { type ReactElement, type Ref, useRef, useState } from 'react'
import { type NativeScrollEvent, Text, View } from 'react-native'

// Scrolls through 5,000 listings with their real cards, and through as many plain rows.
const step = 30
const frames = 400
/** Longest frame that still looks smooth, in ms. */
const smooth = 25

interface Scrolled<Item> {
  rows: readonly Item[]
  keyOf: (item: Item) => string
  titleOf: (item: Item) => string
  renderCard: (item: Item, index: number) => ReactElement
  onScroll?: (place: NativeScrollEvent) => void
}

type Kind = 'cards' | 'bare'
let show: (kind: Kind) => void
let list: { current: Pick<FlashListRef<unknown>, 'scrollToOffset'> | null }

/** Renders the real cards or the plain rows. */
export function ScrolledRows<Item>({ rows, keyOf, titleOf, renderCard, onScroll }: Scrolled<Item>) {
  const [kind, setKind] = useState<Kind>()
  const ref = useRef<FlashListRef<Item>>(null)
  show = setKind
  list = ref
  const common = { ref: ref as Ref<FlashListRef<Item>>, data: rows, keyExtractor: keyOf }
  return (
    <View style={{ height: 844 }}>
      {kind === 'cards' && (
        <LongList
          {...common}
          renderItem={({ item, index }) => renderCard(item, index)}
          onScroll={({ nativeEvent }) => onScroll?.(nativeEvent)}
        />
      )}
      {kind === 'bare' && (
        <FlashList
          {...common}
          renderItem={({ item }) => (
            <View style={{ height: 180 }}>
              <Text>{titleOf(item)}</Text>
            </View>
          )}
        />
      )}
    </View>
  )
}

const nextFrame = () => new Promise<number>(resolve => requestAnimationFrame(resolve))
const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))

function isInView(row: Element) {
  const { top, bottom } = row.getBoundingClientRect()
  return bottom > 0 && top < innerHeight
}

/** Scrolls through the list. Resolves to the smooth frames per 100, and the most rows in the page. */
async function scroll(kind: Kind) {
  show(kind)
  await pause(1500)
  let [last, count, held] = [await nextFrame(), 0, 0]
  for (let frame = 1; frame <= frames; frame++) {
    list.current?.scrollToOffset({ offset: frame * step, animated: false })
    const now = await nextFrame()
    if (now - last < smooth) count += 1
    last = now
    if (frame % 50 !== 0) continue
    const rows = [...document.querySelectorAll('[data-index]')]
    held = Math.max(held, rows.length)
    if (kind === 'cards' && !rows.some(isInView)) throw new Error('The list is empty while it scrolls')
  }
  return { smooth: (100 * count) / frames, rows: held }
}

export async function measureScrolling() {
  // The first run only warms the page up.
  await scroll('cards')
  const bare = await scroll('bare')
  return { cards: await scroll('cards'), bare }
}
