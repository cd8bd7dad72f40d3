import { injectViewId } from '@platform/injectViewId'
import { SheetLayer } from '@vimble/bottom-sheet/SheetLayer'
import { useSlide } from '@vimble/foundation/useSlide'
import { useClosing } from '@vimble/front/closing'
import { ChevronDoubleLeftOutline } from '@vimble/icons/ChevronDoubleLeftOutline'
import { Text } from '@vimble/packages/listing-creation'
import { IconButton } from '@vimble/packages/listing-creation/Button'
import { useId, useState } from 'react'
import { Animated, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useLcv3Store, useStoreValue } from '../store/useLcv3Store'
import { validateAndProceed } from './moves'
import { ProgressTab } from './ProgressTab'
import { VersionToggle } from './VersionToggle'

interface ProgressPanelProps {
  isVisible: boolean
  onClose: () => void
}

/** Lists the modules over the active one, from the side. */
export function ProgressPanel({ isVisible, onClose }: ProgressPanelProps) {
  const [isDrawn, setDrawn] = useState(isVisible)
  if (isVisible && !isDrawn) setDrawn(true)
  return isDrawn ? <Panel isVisible={isVisible} onClose={onClose} onHidden={() => setDrawn(false)} /> : null
}

function Panel({ isVisible, onClose, onHidden }: ProgressPanelProps & { onHidden: () => void }) {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const modules = useStoreValue('app.modules')
  const active = useStoreValue('app.activeModuleIndex')
  const titleID = useId()
  const insets = useSafeAreaInsets()
  const width = useWindowDimensions().width * 0.77
  const progress = useSlide(isVisible, onHidden)
  useClosing(isVisible)

  const open = (moduleIndex: number) => {
    onClose()
    void validateAndProceed(store, { moduleIndex })
  }
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] })
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] })
  return (
    <SheetLayer titleID={titleID} onBack={onClose}>
      <Animated.View style={[styles.backdrop, { opacity }]}>
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
      </Animated.View>
      <Animated.View
        {...injectViewId('progress-panel')}
        style={[
          styles.panel,
          { width, paddingTop: insets.top + 16, paddingBottom: insets.bottom + 16, transform: [{ translateX }] }
        ]}
      >
        <View style={styles.head}>
          <Text role="heading" typography="label/l" nativeID={titleID} style={styles.title}>
            {formatMessage({ id: 'progress.heading' })}
          </Text>
          <IconButton type="secondary" aria-label={formatMessage({ id: 'common.close' })} onPress={onClose}>
            <ChevronDoubleLeftOutline />
          </IconButton>
        </View>
        <ScrollView contentContainerStyle={styles.tabs}>
          {modules.map(({ name, status }, index) => (
            <ProgressTab
              key={name}
              text={formatMessage({ id: `module.title.${name}` })}
              isActive={index === active}
              status={status}
              onPress={() => open(index)}
              dataTestId={`progress-tab-${name}`}
            />
          ))}
          <VersionToggle />
        </ScrollView>
      </Animated.View>
    </SheetLayer>
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    gap: 16,
    paddingHorizontal: 16,
    borderTopEndRadius: 24,
    borderBottomEndRadius: 24,
    backgroundColor: '#FFFFFF'
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  tabs: { gap: 8 }
})
