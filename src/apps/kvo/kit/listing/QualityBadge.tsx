/*
 * Turns the score into one of three levels, which selects the badge's style, the icon's style and
 * the face: happy for the highest level, neutral for the other two. A missing score counts as 0
 * and is shown as 0%.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface QualityBadgeProps {
  id?: string
  /** Quality score, in percent. */
  quality?: number
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * Both limits are inclusive: 100 is high, 99 and 70 are medium, and 69 is low. The names double as
 * style keys.
 */
const levelOf = (quality: number) => (quality >= 100 ? 'high' : quality >= 70 ? 'medium' : 'low')

/** Shows how complete and how good a listing is. */
export function QualityBadge({ id, quality = 0, containerStyle }: QualityBadgeProps) {
  const { qualityBadge: styles } = useTheme()
  const level = levelOf(quality)
  const { EmojiHappy, EmojiNeutral } = IconDorvelle.icons
  return (
    <View
      {...injectViewId(id && `${id}-quality-badge-container`)}
      style={[styles.container, styles[level], containerStyle]}
    >
      <IconDorvelle
        {...injectViewId(id && `${id}-quality-badge-icon`)}
        name={level === 'high' ? EmojiHappy : EmojiNeutral}
        style={[styles.icon, styles[`${level}Icon`]]}
      />
      <Text id={id && `${id}-quality-badge-text`} type={Text.types.BodySmall1} style={styles.text}>
        {`${quality}%`}
      </Text>
    </View>
  )
}
