import { SheetLayer } from '@vimble/bottom-sheet/SheetLayer'
import { useSlideAnimation } from '@vimble/foundation/useSlideAnimation'
import { useCloseGuard } from '@vimble/front/closeGuard'
import { ChevronDoubleLeftOutline } from '@vimble/icons/ChevronDoubleLeftOutline'
import { Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { IconButton } from '@vimble/packages/listing-creation/Button'
import { type ReactNode, useId, useState } from 'react'
import { Animated, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface SidePanelProps {
  isVisible: boolean
  onClose: () => void
  title: string
  closeLabel: string
  /** Stays rendered until the panel has slid out. */
  children: ReactNode
}

/** Panel that slides in over the current step. */
export function SidePanel(props: SidePanelProps) {
  const { isVisible } = props
  const [isMounted, setMounted] = useState(isVisible)
  if (isVisible && !isMounted) setMounted(true)
  return isMounted ? <OpenPanel {...props} onHidden={() => setMounted(false)} /> : null
}

function OpenPanel(props: SidePanelProps & { onHidden: () => void }) {
  const { isVisible, onClose, onHidden, title, closeLabel, children } = props
  const { spacing } = useVimble()
  const titleID = useId()
  const insets = useSafeAreaInsets()
  const width = useWindowDimensions().width * 0.75
  const progress = useSlideAnimation(isVisible, onHidden)
  useCloseGuard(isVisible)
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] })
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] })
  return (
    <SheetLayer titleID={titleID} onBack={onClose}>
      <Animated.View style={[styles.backdrop, { opacity }]}>
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
      </Animated.View>
      <Animated.View
        style={[styles.place, { width, top: insets.top, bottom: insets.bottom, transform: [{ translateX }] }]}
      >
        <Surface
          backgroundColor="surface"
          testID="test-progress-panel"
          style={[styles.panel, { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x6') }]}
        >
          <View style={styles.head}>
            <Text role="heading" typography="label/l" nativeID={titleID} style={styles.title}>
              {title}
            </Text>
            <IconButton type="secondary" aria-label={closeLabel} onPress={onClose}>
              <ChevronDoubleLeftOutline />
            </IconButton>
          </View>
          <ScrollView contentContainerStyle={{ paddingTop: spacing('x4') }}>{children}</ScrollView>
        </Surface>
      </Animated.View>
    </SheetLayer>
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  place: { position: 'absolute', left: 0 },
  panel: { flex: 1, borderTopEndRadius: 24, borderBottomEndRadius: 24 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 }
})
