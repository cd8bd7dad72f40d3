import { webProps } from '@vimble/foundation/webProps'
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
  /** Missing if there are no bulk actions. */
  onPressMoreAction?: () => void
  /** Scroll offset of the list. The bar fades out as the agent scrolls down. */
  animContentOffsetY: Animated.Value
  /** Whether the bar has faded out. */
  isHidden: boolean
}

/** Bar with the sort order and the button for bulk actions. */
export const Sort = ({ sortByCode, onPressSort, onPressMoreAction, animContentOffsetY, isHidden }: SortProps) => {
  const title = getSortDescription(sortByCode)
  const opacity = animContentOffsetY.interpolate({
    inputRange: [0, SEARCH_BAR_HEIGHT],
    outputRange: [1, 0],
    extrapolate: 'clamp'
  })
  return (
    <Animated.View
      {...webProps({ inert: isHidden })}
      style={[styles.bar, { opacity, pointerEvents: isHidden ? 'none' : 'auto' }]}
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
