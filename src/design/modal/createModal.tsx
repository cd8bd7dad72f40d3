import type { PropsWithChildren } from 'react'
import { Pressable, type PressableProps, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import type { Foundation } from '../foundation/createFoundation'
import type { Glyph } from '../icon/Glyph'
import { CrossedSmallDeleteRemoveOutline } from '../icons/CrossedSmallDeleteRemoveOutline'
import { HitArea } from '../surface/HitArea'
import type { SurfaceProps } from '../surface/SurfaceProps'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { ModalWindow } from './ModalWindow'

export interface ModalProps extends SurfaceProps {
  /** Shows the card in a window above the screen. Otherwise, it is rendered in place. */
  useModal?: boolean
  /** Called on Escape and on the back button of the phone or browser, if `useModal` is set. */
  onRequestClose?: () => void
}

export interface HeaderButtonProps extends Omit<PressableProps, 'children'> {
  icon?: Glyph
}

const band = themedStyle(
  ({ spacing, color }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing('x2'),
    padding: spacing('x4'),
    backgroundColor: color('fill/neutral/quaternary')
  })
)
const body = themedStyle(({ spacing }: Vimble): ViewStyle => ({ padding: spacing('x4') }))
const backdrop = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ flex: 1, justifyContent: 'center', padding: spacing('x4') })
)

/** Creates a card with a header and a body. The card is shown for as long as the screen renders it. */
export function createModal({ useVimble, Surface, Text, Icon }: Foundation) {
  const Root = ({ useModal = false, onRequestClose, ...rest }: ModalProps) => {
    const vimble = useVimble()
    const card = (
      <Surface backgroundColor="fill/neutral/secondary" borderRadius="large" elevation="soft/down/medium" {...rest} />
    )
    if (!useModal) return card
    return (
      <ModalWindow animationType="fade" onRequestClose={onRequestClose}>
        <Surface backgroundColor="fill/overlay" style={backdrop(vimble)}>
          {card}
        </Surface>
      </ModalWindow>
    )
  }

  const Header = ({ children }: PropsWithChildren) => <View style={band(useVimble())}>{children}</View>

  const HeaderTitle = ({ style, ...rest }: TextProps) => (
    <Text typography="label/l" color="text/active/tertiary" {...rest} style={[styles.title, style]} />
  )
  HeaderTitle.displayName = 'Modal.Header.Title'

  const HeaderButton = ({ icon = CrossedSmallDeleteRemoveOutline, hitSlop = 24, ...rest }: HeaderButtonProps) => (
    <Pressable role="button" aria-label={a11yLabel('close')} hitSlop={hitSlop} {...rest}>
      <HitArea slop={hitSlop} />
      <Icon icon={icon} width={24} height={24} color="icon/active/tertiary" />
    </Pressable>
  )
  HeaderButton.displayName = 'Modal.Header.Button'

  // Flatten the styles, so that a padding of `undefined` removes the default in browsers, too.
  const Body = ({ style, ...rest }: ViewProps) => (
    <View {...rest} style={StyleSheet.flatten([body(useVimble()), style])} />
  )
  Body.displayName = 'Modal.Body'

  return withStaticProperties(Root, {
    Header: withStaticProperties(Header, { Title: HeaderTitle, Button: HeaderButton, displayName: 'Modal.Header' }),
    Body,
    displayName: 'Modal'
  })
}

const styles = StyleSheet.create({ title: { flexShrink: 1 } })
