import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { Button } from '../button/Button'
import type { GlyphName } from '../icons/GlyphName'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'

interface DrawerItemProps {
  title: string
  iconStart?: GlyphName
  iconEnd?: GlyphName
  onPress?: () => void
  disabled?: boolean
  /** Whether the row is expanded. Only for rows that can expand. */
  expanded?: boolean
  /** Whether the row is a link that leaves the app. If so, `iconEnd` directly follows the title. */
  externalRedirection?: boolean
}

export const DrawerItem = memo(function DrawerItem({
  title,
  iconStart,
  iconEnd,
  onPress,
  disabled,
  expanded,
  externalRedirection = false
}: DrawerItemProps) {
  const color = expanded ? styles.expanded : styles.plain
  return (
    <Button
      title={title}
      iconStart={iconStart}
      iconEnd={iconEnd}
      disabled={disabled}
      onPress={onPress}
      expanded={!externalRedirection}
      aria-expanded={expanded}
      iconStyle={[styles.icon, color]}
      iconEndStyle={[styles.endIcon, color]}
      textStyle={[styles.title, color]}
      style={[styles.row, iconStart && !iconEnd && styles.ruled, expanded && styles.tight]}
    />
  )
})

const styles = StyleSheet.create({
  row: { minHeight: 56, justifyContent: 'flex-start', gap: 16, paddingHorizontal: 16 },
  ruled: { borderBottomWidth: 1, borderBottomColor: Colors.divider },
  tight: { minHeight: 44, marginTop: 8 },
  icon: { fontSize: 24 },
  endIcon: { fontSize: 20 },
  title: { ...Fonts.weight300_16, textAlign: 'left' },
  plain: { color: Colors.text },
  expanded: { color: Colors.primaryBrandingColor }
})
