import { injectViewId } from '@platform/react/injectViewId'
import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface QualityScoreProps<Score> {
  id?: string
  /** Despite the name, not a score but what the agent should improve, such as the photos. Passed to `action`. */
  idealQualityScore?: Score
  action?: (idealQualityScore: Score | undefined) => void
  detail?: string
  percent?: string
  actionLabel?: string
  isMarginHorizontal?: boolean
}

function QualityScoreBase<Score>({
  id = '',
  idealQualityScore,
  action,
  detail,
  percent,
  actionLabel,
  isMarginHorizontal = false
}: QualityScoreProps<Score>) {
  const { qualityScoreStyle: styles } = useTheme()
  const part = (name: string) => id && `${id}_${name}`
  return (
    <View
      {...injectViewId('quality-score-suggestion-container')}
      style={[styles.container, isMarginHorizontal && styles.marginHorizontal]}
    >
      <Text id={part('percentile')} style={styles.percent}>
        {percent}
      </Text>
      <Text id={part('details')} type={Text.types.BodyRegular3} numberOfLines={2} style={styles.detail}>
        {detail}
      </Text>
      <Touchable id={part('cta')} role="button" hitSlop={8} onPress={() => action?.(idealQualityScore)}>
        <Text id={part('action')} type={Text.types.Button} style={styles.link}>
          {actionLabel}
        </Text>
      </Touchable>
    </View>
  )
}

/** Suggests an improvement to a listing, and shows how much it would raise the quality score. */
export const QualityScore = memo(QualityScoreBase) as typeof QualityScoreBase
