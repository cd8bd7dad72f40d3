import { StarFavoriteAwardFill } from '@vimble/icons/StarFavoriteAwardFill'
import { StarFavoriteAwardOutline } from '@vimble/icons/StarFavoriteAwardOutline'
import { Icon, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

interface RatingProps extends ViewProps {
  value?: number
  max?: number
}

/** Row of stars, filled up to the nearest whole number. */
export function Rating({ value, max = 5, style, ...rest }: RatingProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const side = spacing('x4')
  const stars = value === undefined ? [] : Array.from({ length: max }, (_, index) => index + 1)
  return (
    <View
      testID="rating"
      accessible={value !== undefined}
      role="img"
      aria-label={value === undefined ? undefined : t('rating_of', { value, max })}
      {...rest}
      style={[styles.row, { gap: spacing('x1') }, style]}
    >
      {stars.map(star => (
        <View key={star} testID={`star-${star}`}>
          <Icon
            icon={star <= Math.round(value!) ? StarFavoriteAwardFill : StarFavoriteAwardOutline}
            color="icon/brand/gold"
            width={side}
            height={side}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })
