import { createContext, type ReactNode, type RefObject, useContext, useId, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { SlideUpLayer } from '../bottom-sheet/SlideUpLayer'
import type { createSingleAxisIconButtons } from '../button/single-axis/createSingleAxisIconButtons'
import { a11yLabel } from '../foundation/a11yLabel'
import type { Foundation } from '../foundation/createFoundation'
import { CrossedSmallDeleteRemoveOutline } from '../icons/CrossedSmallDeleteRemoveOutline'
import type { ColorToken } from '../theme/tokenPaths'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { modalStyles } from './modalStyles'

interface PartProps {
  dataAutomationId?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export interface CustomModalProps extends PartProps {
  visible: boolean
}

interface HeaderProps extends Omit<PartProps, 'children'> {
  title: string
  textColor?: ColorToken
  /** Also called on the back button of the phone or browser, and on Escape. */
  onClose: () => void
}

interface Differences {
  /** Returns the props with a part's test ID. */
  viewId: (id: string) => { testID?: string }
}

/** Creates a page that slides up over the whole screen. The page stays open until `visible` is false. */
export function createCustomModal(
  { useVimble, Text }: Foundation,
  { RoundButton }: Pick<ReturnType<typeof createSingleAxisIconButtons>, 'RoundButton'>,
  { viewId }: Differences
) {
  const headerContext = createContext<{ titleID?: string; close: RefObject<(() => void) | undefined> } | null>(null)

  function CustomModal({ visible, dataAutomationId = '', style, children }: CustomModalProps) {
    const insets = useContext(SafeAreaInsetsContext)
    const titleID = useId()
    const background = { backgroundColor: useVimble().color('fill/neutral/secondary') }
    const close = useRef<() => void>(undefined)
    return (
      <SlideUpLayer
        {...viewId(`${dataAutomationId}-modal`)}
        isVisible={visible}
        titleID={titleID}
        onBack={() => close.current?.()}
        style={modalStyles.modal}
      >
        <View
          style={[modalStyles.modal, background, { paddingTop: insets?.top, paddingBottom: insets?.bottom }, style]}
        >
          <headerContext.Provider value={{ titleID, close }}>{children}</headerContext.Provider>
        </View>
      </SlideUpLayer>
    )
  }

  function Header({ title, textColor, onClose, dataAutomationId = '', style }: HeaderProps) {
    const header = useContext(headerContext)
    if (header) header.close.current = onClose
    return (
      <View {...viewId(`${dataAutomationId}-body`)} style={[modalStyles.header, style]}>
        <RoundButton small aria-label={a11yLabel('close')} onPress={onClose}>
          <CrossedSmallDeleteRemoveOutline />
        </RoundButton>
        <Text nativeID={header?.titleID} typography="title/xs" color={textColor} style={modalStyles.headerTitle}>
          {title}
        </Text>
      </View>
    )
  }

  const Body = ({ dataAutomationId = '', style, children }: PartProps) => (
    <View {...viewId(`${dataAutomationId}-body`)} style={[modalStyles.body, style]}>
      {children}
    </View>
  )

  const Footer = ({ dataAutomationId = '', style, children }: PartProps) => (
    <View {...viewId(`${dataAutomationId}-body`)} style={style}>
      {children}
    </View>
  )

  return withStaticProperties(CustomModal, { Header, Body, Footer, displayName: 'VimbleCustomModal' })
}
