import type { ComponentType } from 'react'
import { StyleSheet, type ViewProps, type ViewStyle } from 'react-native'
import type { ButtonProps } from '../button/ButtonProps'
import type { Foundation } from '../foundation/createFoundation'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { SheetContext } from './SheetContext'

interface Action {
  label?: string
  onPress?: () => void
  testID?: string
}

export interface ActionFooterProps extends ViewProps {
  primaryAction?: Action
  secondaryAction?: Action
}

export type SheetButton = ComponentType<ButtonProps & { type?: 'primary' | 'secondary'; size?: 'medium' }> & {
  Text: ComponentType<TextProps>
}

const layout = themedStyle(
  ({ spacing }: Vimble, isHorizontal: boolean): ViewStyle => ({
    flexDirection: isHorizontal ? 'row' : 'column',
    justifyContent: 'center',
    gap: spacing('x2'),
    paddingVertical: spacing('x3'),
    paddingHorizontal: spacing('x4')
  })
)

/** Creates a sheet's footer, which renders a primary and a secondary button from its props. */
export function createActionFooter(
  { useVimble, Surface }: Foundation,
  Button: SheetButton,
  useBottomSheet: () => SheetContext
) {
  const BottomSheetFooter = ({ primaryAction, secondaryAction, style, ...rest }: ActionFooterProps) => {
    const { isHorizontal = false } = useBottomSheet()
    const share = isHorizontal && styles.share
    return (
      <Surface {...rest} elevation="soft/up/small" style={[layout(useVimble(), isHorizontal), style]}>
        <Button
          size="medium"
          testID={primaryAction?.testID || 'primary-button'}
          onPress={() => primaryAction?.onPress?.()}
          style={share}
        >
          <Button.Text>{primaryAction?.label || 'Primary Action'}</Button.Text>
        </Button>
        <Button
          type="secondary"
          size="medium"
          testID={secondaryAction?.testID || 'secondary-button'}
          onPress={() => secondaryAction?.onPress?.()}
          style={share}
        >
          <Button.Text>{secondaryAction?.label || 'Secondary Action'}</Button.Text>
        </Button>
      </Surface>
    )
  }
  BottomSheetFooter.displayName = 'BottomSheet.Footer'
  return BottomSheetFooter
}

const styles = StyleSheet.create({ share: { flex: 1 } })
