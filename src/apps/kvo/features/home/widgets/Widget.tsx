import { injectViewId } from '@platform/react/injectViewId'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { canOpenLink } from '../../../kit/links/openCTA'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

export function WidgetCard({ id, children }: { id?: string; children: ReactNode }) {
  const { homeWidget } = useTheme()
  return (
    <View {...injectViewId(id)} style={homeWidget.container}>
      {children}
    </View>
  )
}

interface WidgetTitleProps {
  icon: GlyphName | ReactNode
  title?: string | null
  /** Shown at the end of the title row. */
  children?: ReactNode
}

export function WidgetTitle({ icon, title, children }: WidgetTitleProps) {
  const { homeWidget } = useTheme()
  return (
    <View style={homeWidget.header}>
      {typeof icon === 'string' ? <IconDorvelle name={icon as GlyphName} style={homeWidget.icon} /> : icon}
      <Text role="heading" type={Text.types.Title} style={homeWidget.title}>
        {title ?? ''}
      </Text>
      {children}
    </View>
  )
}

interface MoreRowProps {
  id?: string
  title: string
  /** Link that the row opens. If this build has no screen for the link, the row is hidden. */
  cta?: string | null
  onPress: () => void
}

/** Row with a link to more about the widget's topic. */
export function MoreRow({ id, title, cta, onPress }: MoreRowProps) {
  const { homeWidget } = useTheme()
  if (!canOpenLink(cta)) return null
  return (
    <Touchable id={id} accessibilityLabel={title || undefined} style={homeWidget.more} onPress={onPress}>
      <Text type={Text.types.Button}>{title}</Text>
      <IconDorvelle name={IconDorvelle.icons.ChevronRight} style={homeWidget.chevron} />
    </Touchable>
  )
}
