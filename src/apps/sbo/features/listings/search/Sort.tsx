import { inBrowser } from '@vimble/foundation/inBrowser'
import { Animated, StyleSheet } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { SEARCH_BAR_HEIGHT } from '../../../kit/styles/measures'
import { getSortDescription, type SortCode } from './sortOptions'

export const SORT_BAR_HEIGHT = 48

interface SortProps {
  sortByCode: SortCode
  onPressSort: () => void
  /** Missing while there is nothing to do to many listings. */
  onPressMoreAction?: () => void
  /** How far the list has been scrolled: the bar fades on the way. */
  animContentOffsetY: Animated.Value
  /** It has faded. */
  isAway: boolean
}

/** Names the list's order. */
export const Sort = ({ sortByCode, onPressSort, onPressMoreAction, animContentOffsetY, isAway }: SortProps) => {
  const title = getSortDescription(sortByCode)
  const opacity = animContentOffsetY.interpolate({
    inputRange: [0, SEARCH_BAR_HEIGHT],
    outputRange: [1, 0],
    extrapolate: 'clamp'
  })
  return (
    <Animated.View
      {...inBrowser({ inert: isAway })}
      style={[styles.bar, { opacity, pointerEvents: isAway ? 'none' : 'auto' }]}
    >
      <Button
        aria-label={translate('sort_by', { order: title })}
        title={title}
        iconStart="sort"
        iconStyle={styles.icon}
        textStyle={styles.text}
        onPress={onPressSort}
      />
      {onPressMoreAction ? (
        <Button
          aria-label={translate('bulk_actions')}
          iconStart="more"
          iconStyle={styles.icon}
          onPress={onPressMoreAction}
          style={styles.more}
        />
      ) : null}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: SORT_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    backgroundColor: Colors.white
  },
  icon: { fontSize: 20, color: Colors.text },
  text: { ...Fonts.weight500_14, color: Colors.text },
  more: { width: 48, height: 48 }
})
