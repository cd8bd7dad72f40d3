import type { ComponentType } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { ButtonProps } from '../button/ButtonProps'
import type { Foundation } from '../foundation/createFoundation'
import type { Glyph } from '../icon/Glyph'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'

export interface BottomShelfProps {
  /** Prefix of the test IDs of the bar and its buttons. */
  id?: string
  primaryLabel: string
  onPressPrimary?: () => void
  primaryIcon?: Glyph
  isPrimaryLoading?: boolean
  isPrimaryDisabled?: boolean
  /** Without this label, there is only one button. */
  secondaryLabel?: string
  onPressSecondary?: () => void
  secondaryIcon?: Glyph
  isSecondaryloading?: boolean
  isSecondaryDisabled?: boolean
  style?: StyleProp<ViewStyle>
}

type ShelfButton = ComponentType<ButtonProps & { type?: 'primary' | 'secondary' }> & {
  Text: ComponentType<TextProps>
}

interface Differences {
  /** Returns the props with the test IDs of the parts. */
  viewIds: (id?: string) => Record<'bar' | 'secondary' | 'primary', object>
}

const row = themedStyle(
  ({ spacing, color }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing('x4'),
    padding: spacing('x4'),
    backgroundColor: color('fill/neutral/secondary'),
    borderTopWidth: 1,
    borderColor: color('border/active/secondary')
  })
)

/** Creates a bar with one or two wide buttons, for the bottom of a sheet or a screen. */
export function createBottomShelf({ useVimble, Icon }: Foundation, Button: ShelfButton, { viewIds }: Differences) {
  return function BottomShelf({ id, style, ...buttons }: BottomShelfProps) {
    const { secondaryLabel, secondaryIcon, primaryIcon } = buttons
    const ids = viewIds(id)
    return (
      <View {...ids.bar} style={[row(useVimble()), style]}>
        {secondaryLabel ? (
          <Button
            {...ids.secondary}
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
          {...ids.primary}
          disabled={buttons.isPrimaryDisabled}
          loading={buttons.isPrimaryLoading}
          onPress={buttons.onPressPrimary}
          style={styles.button}
        >
          {primaryIcon && <Icon icon={primaryIcon} color="icon/static/primary" />}
          <Button.Text>{buttons.primaryLabel}</Button.Text>
        </Button>
      </View>
    )
  }
}

const styles = StyleSheet.create({ button: { flex: 1 } })
