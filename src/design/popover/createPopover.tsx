import type { ComponentType, ReactElement } from 'react'
import { ScrollView, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import type { ButtonProps, IconOnlyButtonProps } from '../button/ButtonProps'
import { a11yLabel } from '../foundation/a11yLabel'
import type { Foundation } from '../foundation/createFoundation'
import { noFocusRing } from '../foundation/noFocusRing'
import type { GlyphProps } from '../icon/Glyph'
import { CrossedSmallDeleteRemoveOutline } from '../icons/CrossedSmallDeleteRemoveOutline'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import { OverlayModal } from './OverlayModal'
import {
  type Direction,
  EDGE,
  getArrowPlacement,
  getPopoverPlacement,
  MAX_BOX_WIDTH,
  MAX_TEXT_BOX_WIDTH,
  type PopoverPlacement
} from './placement'
import { usePopoverLayout } from './usePopoverLayout'

export interface PopoverProps {
  /** The anchor. The screen handles presses on it. */
  children: ReactElement
  isVisible: boolean
  title?: string
  text?: string
  buttonText?: string
  withoutCloseButton?: boolean
  withoutActionButton?: boolean
  /** Defaults to `onDismiss`. */
  onPressAction?: () => void
  /** Called when the user wants to close the popover. The screen then has to hide it. */
  onDismiss?: () => void
  closeOnClickOutside?: boolean
  placement?: PopoverPlacement
  /** Removes the shadow, which isn't visible on dark screens. */
  isDarkMode?: boolean
  backdropStyle?: StyleProp<ViewStyle>
  /** Moves the popover away from its default position. */
  offsets?: { x?: number; y?: number }
  /** Label of the close button for screen readers. */
  closeLabel?: string
}

export interface PointerIndicatorProps {
  style?: StyleProp<ViewStyle>
  /** The side of the anchor on which the box is shown. */
  direction: Direction
  fillColor?: ColorToken
}

/** Components of a design package that its popover uses. */
interface PopoverComponents<ActionProps extends object> {
  PointerIndicator: ComponentType<PointerIndicatorProps>
  IconButton: ComponentType<IconOnlyButtonProps & { type: 'tertiary' }>
  Button: ComponentType<ButtonProps & ActionProps> & { Text: ComponentType<TextProps> }
  /** Props that make the button small and light. */
  actionProps: ActionProps
}

const visualContainer = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    padding: spacing('x4', 1),
    // Don't clip the arrow, which overlaps the border.
    overflow: 'visible'
  })
)
const textColumn = themedStyle(({ spacing }: Vimble): ViewStyle => ({ gap: spacing('x2') }))

export function createPopover<const ActionProps extends object>(
  { useVimble, Surface, Text }: Foundation,
  { PointerIndicator, IconButton, Button, actionProps }: PopoverComponents<ActionProps>
) {
  // The close icon is always light, whatever colour the button passes to it.
  const Cross = (props: GlyphProps) => (
    <CrossedSmallDeleteRemoveOutline {...props} fill={useVimble().color('icon/active/tertiary')} />
  )

  function Popover({
    children,
    isVisible,
    title,
    text,
    buttonText,
    withoutCloseButton = false,
    withoutActionButton = false,
    onPressAction,
    onDismiss,
    closeOnClickOutside = false,
    placement,
    isDarkMode = false,
    backdropStyle,
    offsets,
    closeLabel = a11yLabel('close')
  }: PopoverProps) {
    const vimble = useVimble()
    const window = useWindowDimensions()
    const { anchor, overlay, box, measure, layoutMeasure, popoverLayoutMeasure } = usePopoverLayout(isVisible)
    const { x = 0, y = 0 } = offsets ?? {}
    const place = {
      placement,
      layoutMeasure: { ...layoutMeasure, x: layoutMeasure.x + x, y: layoutMeasure.y + y },
      popoverLayoutMeasure
    }
    const { direction, ...corner } = getPopoverPlacement({ ...place, window })
    const pointer = getArrowPlacement({ ...place, finalPopoverPlacement: corner })
    const maxHeight = window.height - 2 * (EDGE + vimble.spacing('x4'))

    return (
      <>
        <View ref={anchor} collapsable={false}>
          {children}
        </View>
        <OverlayModal
          aria-label={title || text}
          visible={isVisible}
          backdropStyle={backdropStyle}
          onShow={() => box.current?.focus()}
          onRequestClose={onDismiss}
          onDismissable={closeOnClickOutside ? onDismiss : undefined}
        >
          <View ref={overlay} style={[StyleSheet.absoluteFill, styles.overlay]} onLayout={measure}>
            <View ref={box} tabIndex={-1} style={[styles.positioning, corner, noFocusRing]} onLayout={measure}>
              <Surface
                backgroundColor="fill/neutral/quaternary"
                borderColor="border/active/primary"
                borderWidth={1}
                borderRadius={vimble.popoverBorderRadius()}
                elevation={isDarkMode ? undefined : 'soft/down/medium'}
                style={visualContainer(vimble)}
              >
                <ScrollView style={[styles.text, { maxHeight }]} contentContainerStyle={textColumn(vimble)}>
                  {title ? (
                    <Text typography="label/m" color="text/active/tertiary">
                      {title}
                    </Text>
                  ) : null}
                  <Text typography="body/xs" color="text/active/tertiary">
                    {text}
                  </Text>
                  {!withoutActionButton && (
                    <Button {...actionProps} style={styles.action} onPress={onPressAction ?? onDismiss}>
                      <Button.Text>{buttonText}</Button.Text>
                    </Button>
                  )}
                </ScrollView>
                {!withoutCloseButton && (
                  <View style={styles.buttonContainer}>
                    <IconButton type="tertiary" aria-label={closeLabel} style={styles.close} onPress={onDismiss}>
                      <Cross />
                    </IconButton>
                  </View>
                )}
                <PointerIndicator direction={direction} style={[styles.pointer, pointer]} />
              </Surface>
            </View>
          </View>
        </OverlayModal>
      </>
    )
  }
  Popover.displayName = 'Popover'
  return Popover
}

const styles = StyleSheet.create({
  overlay: { pointerEvents: 'box-none' },
  positioning: { position: 'absolute', maxWidth: MAX_BOX_WIDTH },
  text: { flexGrow: 0, maxWidth: MAX_TEXT_BOX_WIDTH },
  buttonContainer: { alignItems: 'center', justifyContent: 'center', alignSelf: 'flex-start' },
  // Make the touch target larger than the icon. The negative margins keep it from taking more space than the icon.
  close: { width: 44, height: 44, marginHorizontal: -6, marginVertical: -12 },
  action: { alignSelf: 'flex-start' },
  pointer: { position: 'absolute' }
})
