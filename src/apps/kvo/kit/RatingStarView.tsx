import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../base/contexts/useLocalize'
import { EmptyStar } from './images/EmptyStar'
import { FullStar } from './images/FullStar'
import { HalfStar } from './images/HalfStar'
import { Text } from './text/Text'
import { useTheme } from './theme'

interface RatingStarViewProps {
  /** Rating out of 5. */
  rating?: number | null
  starSize?: number
  /** Space before every star but the first. */
  leftSpacing?: number
  subText?: string
  style?: StyleProp<ViewStyle>
  subTextContainerStyle?: StyleProp<ViewStyle>
  subTextStyle?: StyleProp<TextStyle>
  locationdTestId?: string
}

const stars = { filled: FullStar, partial: HalfStar, empty: EmptyStar }

function kindOf(star: number, rating: number): keyof typeof stars {
  const whole = Math.floor(rating)
  if (star !== whole) return star < whole ? 'filled' : 'empty'
  // Round, because 4.8 - 4 and 4.3 - 4 come out slightly below 0.8 and 0.3.
  const fraction = Math.round((rating - whole) * 100) / 100
  if (fraction >= 0.8) return 'filled'
  return fraction >= 0.3 ? 'partial' : 'empty'
}

export function RatingStarView({
  rating,
  starSize = 30,
  leftSpacing,
  subText,
  style,
  subTextContainerStyle,
  subTextStyle,
  locationdTestId = 'default'
}: RatingStarViewProps) {
  const { ratingStarViewStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId(`rating-view-${locationdTestId}`)} style={[styles.root, style]}>
      <View
        role="img"
        accessible
        accessibilityLabel={formatMessage({ id: 'rating_stars.out_of_five' }, { rating: rating ?? 0 })}
        style={styles.stars}
      >
        {[0, 1, 2, 3, 4].map(star => {
          const kind = kindOf(star, rating ?? 0)
          const Star = stars[kind]
          return (
            <View
              key={star}
              {...injectViewId(`rating-star-${locationdTestId}-${kind}`)}
              style={star > 0 && { marginLeft: leftSpacing }}
            >
              <Star size={starSize} viewBox="0 0 10 10" />
            </View>
          )
        })}
      </View>
      {subText ? (
        <View {...injectViewId(`rating-sub-text-${locationdTestId}`)} style={[styles.subText, subTextContainerStyle]}>
          <Text type={Text.types.Caption} style={subTextStyle}>
            {subText}
          </Text>
        </View>
      ) : null}
    </View>
  )
}
