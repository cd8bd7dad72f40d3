import { type ComponentType, type ReactNode, useId } from 'react'
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { SlideUpLayer } from '../bottom-sheet/SlideUpLayer'
import { PressGuard } from '../front/PressGuard'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { BottomShelfProps } from './createBottomShelf'
import type { createModal } from './createModal'
import { modalStyles } from './modalStyles'

export interface CompactModalProps {
  isVisible: boolean
  headline: string
  headlineStyle?: StyleProp<TextStyle>
  /** Called by the close button, and by the back button of the phone or browser. */
  onClose?: () => void
  onBackdropPress?: () => void
  dataAutomationId?: string
  children?: ReactNode
}

interface CompactModalBodyProps {
  dataAutomationId?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

interface Differences {
  /** Returns the props with a part's test ID. */
  viewId: (id?: string) => { testID?: string }
}

/** Creates a card that slides up over the dimmed app. The card stays open until `isVisible` is false. */
export function createCompactModal(
  Modal: ReturnType<typeof createModal>,
  BottomShelf: ComponentType<BottomShelfProps>,
  { viewId }: Differences
) {
  function CompactModal(props: CompactModalProps) {
    const { isVisible, headline, headlineStyle, onClose, onBackdropPress, dataAutomationId, children } = props
    const titleID = useId()
    return (
      <SlideUpLayer
        {...viewId(dataAutomationId)}
        isVisible={isVisible}
        titleID={titleID}
        onBack={onClose}
        onPressOutside={onBackdropPress}
      >
        <Modal
          borderRadius={undefined}
          borderTopStartRadius="large"
          borderTopEndRadius="large"
          style={modalStyles.compactModal}
        >
          <Modal.Header>
            <Modal.Header.Title nativeID={titleID} style={headlineStyle}>
              {headline}
            </Modal.Header.Title>
            <Modal.Header.Button onPress={onClose} />
          </Modal.Header>
          {children}
        </Modal>
      </SlideUpLayer>
    )
  }

  // Scrolls, because the keyboard leaves little room on small phones.
  const VimbleCompactModalBody = ({ dataAutomationId, style, children }: CompactModalBodyProps) => (
    <ScrollView style={modalStyles.keyboardAwareScrollView} keyboardShouldPersistTaps="handled" bounces={false}>
      <Modal.Body {...viewId(dataAutomationId)} style={[modalStyles.compactModalBody, style]}>
        {children}
      </Modal.Body>
    </ScrollView>
  )

  // Block the buttons at first, because they appear under the finger that has opened the modal.
  const Footer = (props: BottomShelfProps) => (
    <View>
      <BottomShelf {...props} />
      <PressGuard resetKey={props.primaryLabel} />
    </View>
  )

  return withStaticProperties(CompactModal, {
    Body: VimbleCompactModalBody,
    Footer,
    displayName: 'VimbleCompactModal'
  })
}
