import { StyleSheet } from 'react-native'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'

export const QualityType = { Hot: 'HOT', Cold: 'COLD', Warm: 'WARM', New: 'NEW', Old: 'OLD' } as const

interface BadgeStyle {
  text: string
  color: string
  backgroundColor: string
}

const badgeStyles: Partial<Record<string, BadgeStyle>> = {
  [QualityType.New]: { text: 'NEWBIE', color: Colors.white, backgroundColor: Colors.justExtendedBorderColor },
  [QualityType.Hot]: { text: 'HOT', color: Colors.white, backgroundColor: Colors.unqualifiedPremiumListing },
  [QualityType.Warm]: { text: 'WARM', color: Colors.white, backgroundColor: Colors.leadQualityWarm },
  [QualityType.Old]: { text: 'OLD', color: Colors.badgeGray, backgroundColor: Colors.disabledMode2 }
}

/** Shows how likely the enquirer is to buy or rent. Cold leads have no badge. */
export function QualityBadge({ quality }: { quality?: string | null }) {
  const badgeStyle = badgeStyles[quality ?? '']
  if (!badgeStyle) return null
  const { text, ...colors } = badgeStyle
  return <Text style={[styles.badge, colors]}>{text}</Text>
}

const styles = StyleSheet.create({
  badge: {
    ...Fonts.weight700_12,
    // If space is tight, shrink the enquirer's name instead of this badge.
    flexShrink: 0,
    borderRadius: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    overflow: 'hidden'
  }
})
