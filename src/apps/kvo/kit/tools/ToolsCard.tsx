import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { BadgeCount, BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface ToolsCardProps {
  title: string
  description: string
  image: Glyph
  onPress: () => void
  /** Shown next to the title unless it is 0. */
  notificationCount?: number
  /** Badge on the card's upper edge. */
  badgeLabel?: string
  style?: StyleProp<ViewStyle>
}

/** Card that opens a tool. */
export function ToolsCard({
  title,
  description,
  image,
  onPress,
  notificationCount,
  badgeLabel,
  style
}: ToolsCardProps) {
  const { spacing } = useVimble()
  return (
    <View>
      {badgeLabel ? (
        <BadgeSmall color="green" style={[styles.badge, { left: spacing('x4'), top: -spacing('x3') }]}>
          <BadgeSmall.Text>{badgeLabel}</BadgeSmall.Text>
        </BadgeSmall>
      ) : null}
      <Surface.Pressable
        role="button"
        onPress={onPress}
        backgroundColor="fill/neutral/secondary"
        borderColor="border/active/secondary"
        borderWidth={1}
        borderRadius="medium"
        elevation="soft/down/small"
        style={[style, styles.card, { paddingVertical: spacing('x5'), paddingHorizontal: spacing('x4') }]}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            <View style={styles.title}>
              <Text typography="label/l" style={styles.shrinking}>
                {title}
              </Text>
              {notificationCount ? <BadgeCount count={notificationCount} /> : null}
            </View>
            <Text typography="body/xs" style={styles.description}>
              {description}
            </Text>
          </View>
          <Icon icon={image} width={60} height={60} />
        </View>
      </Surface.Pressable>
    </View>
  )
}

export default ToolsCard

const styles = StyleSheet.create({
  badge: { position: 'absolute', zIndex: 2 },
  card: { overflow: 'visible' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  texts: { flexShrink: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  shrinking: { flexShrink: 1 },
  description: { maxWidth: 224 }
})
