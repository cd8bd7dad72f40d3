import { Pressable, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import type { Foundation } from '../foundation/createFoundation'
import { CrossedLargeCloseOutline } from '../icons/CrossedLargeCloseOutline'
import { HitArea } from '../surface/HitArea'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { SheetContext } from './SheetContext'

export interface BottomSheetHeaderProps extends ViewProps {
  title?: string
  /** Called by the close button, which is only shown with this handler. */
  onPressIcon?: () => void
}

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing('x2'),
    padding: spacing('x4'),
    // Dragging the sheet by its title must not select the text.
    userSelect: 'none'
  })
)

export function createBottomSheetParts(
  { useVimble, Text }: Foundation,
  useSurroundingSheet: () => SheetContext | undefined
) {
  const BottomSheetHeader = ({ title, onPressIcon, style, ...rest }: BottomSheetHeaderProps) => {
    const vimble = useVimble()
    const { spacing, color } = vimble
    const sheet = useSurroundingSheet()
    return (
      <View {...rest} style={[row(vimble), style]}>
        {title ? (
          <Text
            testID="header-title-id"
            nativeID={sheet?.titleID}
            color="text/active/primary"
            typography="label/m"
            numberOfLines={1}
            style={styles.title}
          >
            {title}
          </Text>
        ) : null}
        {onPressIcon && (
          <Pressable
            testID="header-icon-id"
            role="button"
            aria-label={a11yLabel('close')}
            hitSlop={spacing('x12')}
            onPress={() => onPressIcon()}
          >
            <HitArea slop={spacing('x12')} />
            <CrossedLargeCloseOutline
              width={spacing('x6')}
              height={spacing('x6')}
              fill={color('icon/active/primary')}
            />
          </Pressable>
        )}
      </View>
    )
  }
  BottomSheetHeader.displayName = 'BottomSheet.Header'

  return { BottomSheetHeader, BottomSheetBody, BottomSheetFooter }
}

const BottomSheetBody = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.body, style]} />
BottomSheetBody.displayName = 'BottomSheet.Body'

const BottomSheetFooter = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.footer, style]} />
BottomSheetFooter.displayName = 'BottomSheet.Footer'

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  body: { flex: 1 },
  footer: { justifyContent: 'center' }
})
