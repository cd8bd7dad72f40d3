import { injectViewId } from '@platform/react/injectViewId'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { memo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Platform, useTheme } from '../../../kit/theme'

interface WidgetPlaceholderProps {
  id?: string
  isAnimating?: boolean
  /** Fills the parent's width. By default, the placeholder is as wide as the screen without its margins. */
  useParentWidth?: boolean
}

export const WidgetPlaceholder = memo(function WidgetPlaceholder({
  id,
  isAnimating = true,
  useParentWidth = false
}: WidgetPlaceholderProps) {
  const { colors, subscriptionCard, homePlaceholder } = useTheme()
  const { width } = useWindowDimensions()
  const size = { width: useParentWidth ? ('100%' as const) : width - 2 * Platform.SizeScale(16), height: width / 2 }
  const block = { backgroundColor: colors.placeholderBackground }
  return (
    <View
      {...injectViewId(id)}
      aria-busy
      style={[subscriptionCard.container, homePlaceholder.container, useParentWidth && homePlaceholder.full, size]}
    >
      <PulsingView isGlowing={isAnimating} to={1} style={styles.content}>
        <View style={[styles.icon, block]} />
        <View style={[styles.title, block]} />
        <View style={[styles.body, block]} />
      </PulsingView>
    </View>
  )
})

const styles = StyleSheet.create({
  content: { flex: 1 },
  icon: { width: 36, height: 36, borderRadius: 18 },
  title: { position: 'absolute', left: 46, top: 6, width: '60%', height: '13%', borderRadius: 4 },
  body: { position: 'absolute', left: 0, top: 46, width: '100%', height: '60%', borderRadius: 4 }
})
