import { examples } from '@vimble/catalogue/Examples'
import { Draggable } from '@vimble/drag/Draggable'
import { DragToRerrange } from '@vimble/drag/DragToRerrange'
import { rearrange } from '@vimble/drag/getChangedIndexes'
import type { BlacklistPositions } from '@vimble/drag/Manager'
import { useEffect, useRef, useState } from 'react'
import { Animated, type ScrollView, StyleSheet, View } from 'react-native'
import { AddButton } from '../AddButton'
import { ListingVideo } from '../listing/ListingVideo'
import { Text } from '../text/Text'
import { Sample } from './Sample'

const colors = ['#0B7285', '#C2255C', '#5F3DC4', '#2B8A3E', '#E67700', '#364FC7']

/** Returns a real image, because only images trigger the browser's own dragging and context menu. */
const photo = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="${color}" d="M0 0h4v3H0z"/></svg>`)}`

const moveTexts = {
  item: (place: number) => `Item ${place}`,
  earlier: 'Move forward',
  later: 'Move back',
  place: (place: number, count: number) => `Place ${place} of ${count}`
}

const videos = ['Kitchen', 'Garden', 'ห้องนอน'].map((name, index) => ({
  name,
  file: name,
  thumb: photo(colors[index]!)
}))

function Videos() {
  const [items, setItems] = useState(videos)
  const [lastMove, setLastMove] = useState('Nothing moved')
  return (
    <>
      <Text id="order">{items.map(({ name }) => name).join(', ')}</Text>
      <Text id="said">{lastMove}</Text>
      <DragToRerrange
        moveTexts={moveTexts}
        disabled={items.length < 2}
        containerStyle={styles.column}
        onSwap={(from, to, changedIndexes) => {
          setLastMove(`${from} to ${to}: ${changedIndexes}`)
          setItems(rearrange(items, changedIndexes))
        }}
        renderExtraItems={() => <AddButton title="Add a video" isMediaVideo />}
      >
        {items.map(item => (
          <Draggable key={item.name} caption={item.name}>
            {(_, gesture) => (
              <ListingVideo
                id={item.name}
                data={item}
                waitFor={gesture}
                onDeletePress={() => setItems(items.filter(other => other !== item))}
              />
            )}
          </Draggable>
        ))}
      </DragToRerrange>
    </>
  )
}

interface PhotosProps {
  blacklistPositions?: BlacklistPositions
  fixed?: string
}

/** Photo grid that re-renders constantly, as during an upload. */
function Photos({ blacklistPositions, fixed }: PhotosProps) {
  const [items, setItems] = useState(['A', 'B', 'C', 'D', 'E', 'F'])
  const [seconds, setSeconds] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setSeconds(count => count + 1), 100)
    return () => clearInterval(timer)
  }, [])
  return (
    <>
      <Text id="order">{items.join('')}</Text>
      <DragToRerrange
        moveTexts={moveTexts}
        blacklistPositions={blacklistPositions}
        containerStyle={styles.grid}
        onSwap={(_, __, changedIndexes) => setItems(rearrange(items, changedIndexes))}
      >
        {items.map((name, index) => (
          <Draggable key={name} disabled={name === fixed} containerStyle={index === 0 ? styles.cover : styles.photo}>
            {isActive => (
              <View
                testID={name}
                style={[styles.tile, { backgroundColor: colors[name.charCodeAt(0) - 65] }, isActive && styles.held]}
              >
                <Text style={styles.name}>{`${name}${name === fixed ? ' stays' : ''} ${seconds % 100}`}</Text>
              </View>
            )}
          </Draggable>
        ))}
      </DragToRerrange>
    </>
  )
}

function LongPage() {
  const [items, setItems] = useState(Array.from({ length: 12 }, (_, index) => `${index + 1}`))
  const scrollRef = useRef<ScrollView>(null)
  const [scrollValue] = useState(() => new Animated.Value(0))
  return (
    <>
      <Text id="order">{items.join(' ')}</Text>
      <Animated.ScrollView
        ref={scrollRef}
        testID="page"
        style={styles.page}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollValue } } }], { useNativeDriver: false })}
      >
        <DragToRerrange
          moveTexts={moveTexts}
          scrollRef={scrollRef}
          scrollValue={scrollValue}
          containerStyle={styles.column}
          onSwap={(_, __, changedIndexes) => setItems(rearrange(items, changedIndexes))}
        >
          {items.map((name, index) => (
            <Draggable key={name}>
              {() => (
                <View testID={`item-${name}`} style={[styles.row, { backgroundColor: colors[index % 6] }]}>
                  <Text style={styles.name}>{name}</Text>
                </View>
              )}
            </Draggable>
          ))}
        </DragToRerrange>
      </Animated.ScrollView>
    </>
  )
}

export default examples('Kit: drag grid', { kelvaro: { DragToRerrange } }, () => ({
  Videos: (
    <Sample>
      <Videos />
    </Sample>
  ),
  'Photos with a cover, one that stays': (
    <Sample>
      <Photos fixed="D" />
    </Sample>
  ),
  'A photo that can be no cover': (
    <Sample>
      <Photos blacklistPositions={{ 1: () => [0] }} />
    </Sample>
  ),
  'In a page that scrolls': (
    <Sample>
      <LongPage />
    </Sample>
  )
}))

const styles = StyleSheet.create({
  column: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  cover: { width: '100%', height: 160, padding: 4 },
  photo: { width: '33.33%', height: 90, padding: 4 },
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  held: { boxShadow: '0 4px 12px rgba(0, 0, 0, 0.4)' },
  name: { color: 'white' },
  page: { height: 600 },
  row: { height: 90, alignItems: 'center', justifyContent: 'center', borderRadius: 8 }
})
