import { type ComponentType, type ReactNode, useId } from 'react'
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { SlideUpLayer } from '../bottom-sheet/SlideUpLayer'
import { PressRest } from '../front/PressRest'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { BottomShelfProps } from './createBottomShelf'
import type { createModal } from './createModal'
import { modalStyles } from './modalStyles'

export interface CompactModalProps {
  isVisible: boolean
  headline: string
  headlineStyle?: StyleProp<TextStyle>
  /** The close button, or the back button of the phone or the browser. */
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
  /** The properties by which tests find a part. */
  viewId: (id?: string) => { testID?: string }
}

/** A card that comes up from the bottom over the dimmed app. Only whoever shows it takes it away. */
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
        onPressBeside={onBackdropPress}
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

  // On a small phone the keyboard leaves little room.
  const VimbleCompactModalBody = ({ dataAutomationId, style, children }: CompactModalBodyProps) => (
    <ScrollView style={modalStyles.keyboardAwareScrollView} keyboardShouldPersistTaps="handled" bounces={false}>
      <Modal.Body {...viewId(dataAutomationId)} style={[modalStyles.compactModalBody, style]}>
        {children}
      </Modal.Body>
    </ScrollView>
  )

  // They come up where the finger is that has asked for them.
  const Footer = (props: BottomShelfProps) => (
    <View>
      <BottomShelf {...props} />
      <PressRest of={props.primaryLabel} />
    </View>
  )

  return withStaticProperties(CompactModal, {
    Body: VimbleCompactModalBody,
    Footer,
    displayName: 'VimbleCompactModal'
  })
}
