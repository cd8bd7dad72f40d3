import { injectViewId } from '@platform/react/injectViewId'
import type { ReactNode } from 'react'
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'

interface InfoItemProps {
  id?: string
  title: string
  description?: string
  /** Custom rendering of the description. Defaults to a single line of text. */
  renderDescription?: (description?: string) => ReactNode
  style?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
}

/** A fact about a listing, with its label. */
export function InfoItem({ id, title, description, renderDescription, style, onLayout }: InfoItemProps) {
  const { listingCardExpanded: styles } = useTheme()
  return (
    <View {...injectViewId(id)} style={[styles.info, style]} onLayout={onLayout}>
      <Text type={Text.types.Caption} numberOfLines={1} style={styles.infoTitle}>
        {title}
      </Text>
      {renderDescription?.(description) ??
        (description ? (
          <Text type={Text.types.BodyRegular2} numberOfLines={1} style={styles.infoText}>
            {description}
          </Text>
        ) : null)}
    </View>
  )
}
