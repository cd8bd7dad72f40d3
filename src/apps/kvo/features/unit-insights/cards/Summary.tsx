import type { Glyph } from '@vimble/icon/Glyph'
import { Ai2StarsSparklesFill } from '@vimble/icons/Ai2StarsSparklesFill'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { TypewriterText } from '../../../kit/text/TypewriterText'
import { shouldRenderContent } from '../data/shouldRenderContent'

interface SummaryProps {
  title: string
  /** Null if there is no summary. Empty or undefined while the summary is still loading. */
  content?: string | readonly string[] | null
  icon?: Glyph
  testID?: string
  betaBadge?: boolean
}

/** AI summary of a card's data. */
export function Summary({ title, content, icon = Ai2StarsSparklesFill, testID, betaBadge }: SummaryProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  if (content === null) return null
  return (
    <View testID={testID} style={[styles.block, { gap: spacing('x2') }]}>
      <View style={[styles.heading, { gap: spacing('x2') }]}>
        <Icon icon={icon} width={20} height={20} />
        <Text typography="label/s" style={styles.title}>
          {title}
        </Text>
        {betaBadge && (
          <BadgeSmall type="secondary" color="neutral">
            <BadgeSmall.Text>{formatMessage({ id: 'unit_insights_common_ai_badge.ai_powered' })}</BadgeSmall.Text>
          </BadgeSmall>
        )}
      </View>
      {content !== undefined && shouldRenderContent(content) && (
        <TypewriterText
          text={content}
          typeDelay={typeof content === 'string' ? 20 : 10}
          startAnimation
          typography="body/xs"
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { width: '100%' },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 }
})
