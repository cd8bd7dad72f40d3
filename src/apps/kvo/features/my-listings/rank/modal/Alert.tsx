import { injectViewId } from '@platform/react/injectViewId'
import type { ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { type GlyphName, IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'

interface AlertProps extends Omit<ViewProps, 'id'> {
  id?: string
  variant: 'info' | 'success' | 'warning'
  icon?: ReactNode
  title?: ReactNode
  content?: ReactNode
}

/** Icon for the title of an alert. */
export const alertIcon = (name: GlyphName) => <IconDorvelle name={name} style={{ fontSize: 16 }} />

/** Coloured box with a note about an ad product or a slot. */
export function Alert({ id, variant, icon, title, content, style, ...rest }: AlertProps) {
  const { rankAlert: styles } = useTheme()
  const small = (part: ReactNode, isTitle = false) =>
    typeof part === 'string' ? (
      <Text type={Text.types.CaptionTiny} style={isTitle && styles[`${variant}Title`]}>
        {part}
      </Text>
    ) : (
      part
    )
  return (
    <View {...rest} style={[styles.base, styles[variant], style]}>
      <View {...injectViewId(id)} style={styles.titleRow}>
        {small(icon)}
        {small(title, true)}
      </View>
      {typeof content === 'string' ? <Text type={Text.types.Caption}>{content}</Text> : content}
    </View>
  )
}
