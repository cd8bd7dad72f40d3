import 'reflect-metadata'
import '@kvo/shell/signedIn'
import { localeContext } from '@kvo/base/contexts/useLocalize'
import { ListCard } from '@kvo/features/my-listings/card/ListCard'
import { AppStore } from '@kvo/stores/AppStore'
import type { Listing } from '@kvo/stores/listings/Listing'
import { StoreProvider } from '@kvo/stores/StoreProvider'
import { NavigationContainer } from '@react-navigation/native'
import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { LongList } from '@vimble/list/LongList'
import { registerRootComponent } from 'expo'
import { type Ref, useRef, useState } from 'react'
import { Text, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { listingsFrom } from './listingsFrom'

// An agent scrolls through 5,000 listings with their real cards, and through as many plain rows.
const step = 30
const frames = 400
/** A frame that takes longer is seen as a jerk. */
const smooth = 25

window.fetch = async () => new Response('[]')
const store = new AppStore()
/** About as long as the real ones. */
const texts = { locale: 'en' as const, formatMessage: ({ id }: { id: string }) => id }
const press = () => undefined
const keyOf = ({ id }: Listing) => String(id)

let show: (kind: 'cards' | 'bare') => void
let list: { current: FlashListRef<Listing> | null }

function Page() {
  const [kind, setKind] = useState<'cards' | 'bare'>()
  const [rows] = useState(() => store.listings.complete(listingsFrom(1, 5000)))
  const ref = useRef<FlashListRef<Listing>>(null)
  show = setKind
  list = ref
  const common = { ref: ref as Ref<FlashListRef<Listing>>, data: rows, keyExtractor: keyOf }
  return (
    <View style={{ height: 844 }}>
      {kind === 'cards' && (
        <LongList
          {...common}
          renderItem={({ item, index }) => (
            <ListCard listing={item} position={index} onPress={press} onMorePress={press} />
          )}
        />
      )}
      {kind === 'bare' && (
        <FlashList
          {...common}
          renderItem={({ item }) => (
            <View style={{ height: 180 }}>
              <Text>{item.title}</Text>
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

/** How many of 100 frames are smooth while the list is scrolled through, and how many rows the page holds then. */
async function scroll(kind: 'cards' | 'bare') {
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
    if (kind === 'cards' && !rows.some(isInView)) throw new Error('The list is empty on the way')
  }
  return { smooth: (100 * count) / frames, rows: held }
}

async function measureScrolling() {
  await store.restored
  // The first time only warms the page up.
  await scroll('cards')
  const bare = await scroll('bare')
  return { cards: await scroll('cards'), bare }
}

Object.assign(window, { measureScrolling })
registerRootComponent(() => (
  <SafeAreaProvider>
    <StoreProvider value={store}>
      <localeContext.Provider value={texts}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Page />
        </NavigationContainer>
      </localeContext.Provider>
    </StoreProvider>
  </SafeAreaProvider>
))
