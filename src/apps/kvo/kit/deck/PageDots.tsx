import { ArrowButton, useCarousel } from '@vimble/packages/kelvaro/Carousel'
import { StyleSheet, View } from 'react-native'
import { Colors } from '../theme'

/** Shows which page of a carousel is open. Its arrows turn pages by mouse or keyboard. */
export function PageDots() {
  const { currentIndex, totalCount } = useCarousel()
  const canTurn = totalCount > 1
  return (
    <View style={styles.row}>
      {canTurn && <ArrowButton direction="left" />}
      <View aria-hidden style={styles.pill}>
        {[...Array(totalCount).keys()].map(page => (
          <View key={page} testID="page-dot" style={[styles.dot, page === currentIndex && styles.current]} />
        ))}
      </View>
      {canTurn && <ArrowButton direction="right" />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 12 },
  pill: {
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 15,
    backgroundColor: Colors.mistyBlueGray
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.silverChalice },
  current: { backgroundColor: Colors.black }
})
