import { injectViewId } from '@platform/injectViewId'
import { useKeyboardHeight } from '@platform/useKeyboardHeight'
import { SheetLayer } from '@vimble/bottom-sheet/SheetLayer'
import { Modal } from '@vimble/packages/kelvaro/Modal'
import { withStaticProperties } from '@vimble/tokens/withStaticProperties'
import { type ReactNode, useId, useState } from 'react'
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle
} from 'react-native'
import { NOOP } from '../../base/constants/common'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useSlide } from '../../base/hooks/useSlide'
import { useOutsidePress } from '../press/useOutsidePress'
import { Colors } from '../theme/Colors'
import { BottomShelf } from './BottomShelf'

interface VimbleCompactModalProps {
  isVisible: boolean
  headline: string
  onClose?: () => void
  onBackdropPress?: () => void
  dataAutomationId?: string
  children?: ReactNode
}

/** A card that comes up from the bottom over the dimmed app. Only whoever shows it takes it away. */
function CompactModal({ isVisible, ...card }: VimbleCompactModalProps) {
  const [isDrawn, setDrawn] = useState(isVisible)
  if (isVisible && !isDrawn) setDrawn(true)
  return isDrawn && <OpenModal {...card} isVisible={isVisible} onGone={() => setDrawn(false)} />
}

function OpenModal({
  isVisible,
  onGone,
  headline,
  onClose,
  onBackdropPress,
  dataAutomationId,
  children
}: VimbleCompactModalProps & { onGone: () => void }) {
  const titleID = useId()
  const { height } = useWindowDimensions()
  const { formatMessage } = useLocalize()
  const pressOutside = useOutsidePress(onBackdropPress)
  const keyboardHeight = useKeyboardHeight()
  const progress = useSlide(isVisible, onGone)
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] })
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })
  return (
    <SheetLayer titleID={titleID} onShow={NOOP} onBack={NOOP}>
      <Animated.View style={[styles.backdrop, { opacity }]}>
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={pressOutside} />
      </Animated.View>
      <View style={[styles.place, { paddingBottom: keyboardHeight }]}>
        <Animated.View {...injectViewId(dataAutomationId)} style={{ transform: [{ translateY }] }}>
          <Modal
            borderRadius={undefined}
            borderTopStartRadius="large"
            borderTopEndRadius="large"
            style={{ maxHeight: height }}
          >
            <Modal.Header>
              <Modal.Header.Title nativeID={titleID}>{headline}</Modal.Header.Title>
              <Modal.Header.Button aria-label={formatMessage({ id: 'common.close' })} onPress={onClose} />
            </Modal.Header>
            {children}
          </Modal>
        </Animated.View>
      </View>
    </SheetLayer>
  )
}

interface BodyProps {
  children?: ReactNode
  dataAutomationId?: string
  style?: StyleProp<ViewStyle>
}

const VimbleCompactModalBody = ({ dataAutomationId, style, children }: BodyProps) => (
  <Modal.Body {...injectViewId(dataAutomationId)} style={[styles.body, style]}>
    {children}
  </Modal.Body>
)

export const VimbleCompactModal = withStaticProperties(CompactModal, {
  Body: VimbleCompactModalBody,
  Footer: BottomShelf,
  displayName: 'VimbleCompactModal'
})

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  body: { paddingBottom: 16 }
})
