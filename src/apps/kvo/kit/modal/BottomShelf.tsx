import { injectViewId } from '@platform/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface BottomShelfProps {
  id?: string
  primaryLabel: string
  onPressPrimary?: () => void
  primaryIcon?: Glyph
  isPrimaryLoading?: boolean
  isPrimaryDisabled?: boolean
  /** Without it there is one button. */
  secondaryLabel?: string
  onPressSecondary?: () => void
  secondaryIcon?: Glyph
  isSecondaryloading?: boolean
  isSecondaryDisabled?: boolean
  style?: StyleProp<ViewStyle>
}

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing('x4'),
    padding: spacing('x4')
  })
)

/** One or two wide buttons at the bottom of a sheet or a screen. */
export function BottomShelf({ id, style, ...buttons }: BottomShelfProps) {
  const { secondaryLabel, secondaryIcon, primaryIcon } = buttons
  return (
    <Surface
      {...injectViewId(id ?? 'bottom-shelf')}
      borderTopWidth={1}
      borderColor="border/active/secondary"
      style={[row(useVimble()), style]}
    >
      {secondaryLabel ? (
        <Button
          {...injectViewId(id ? `${id}-secondary-button` : 'bottom-shelf-left-button')}
          type="secondary"
          disabled={buttons.isSecondaryDisabled}
          loading={buttons.isSecondaryloading}
          onPress={buttons.onPressSecondary}
          style={styles.button}
        >
          {secondaryIcon && <Icon icon={secondaryIcon} />}
          <Button.Text>{secondaryLabel}</Button.Text>
        </Button>
      ) : null}
      <Button
        {...injectViewId(id ? `${id}-primary-button` : 'bottom-shelf-right-button')}
        disabled={buttons.isPrimaryDisabled}
        loading={buttons.isPrimaryLoading}
        onPress={buttons.onPressPrimary}
        style={styles.button}
      >
        {primaryIcon && <Icon icon={primaryIcon} color="icon/static/primary" />}
        <Button.Text>{buttons.primaryLabel}</Button.Text>
      </Button>
    </Surface>
  )
}

const styles = StyleSheet.create({ button: { flex: 1 } })
