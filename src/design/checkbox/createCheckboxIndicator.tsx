import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { drawPath } from '../icons/drawPath'
import type { PressableState } from '../surface/pressableState'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'

export type Checked = boolean | 'indeterminate'

/** State that a checkbox shares with its label and icons. */
export interface CheckboxState {
  checked?: Checked
  state: PressableState
}

interface IndicatorColors {
  backgroundColor?: ColorToken
  borderColor?: ColorToken
}

const WHITE = '#FFFFFF'
const CHECK_MARK =
  'M2.1,4.55L4.56,7.16L11.96,0.48A1.1,1.1,0,0,1,13.44,2.12L5.24,9.52A1.1,1.1,0,0,1,3.7,9.45L0.5,6.05A1.1,1.1,0,0,1,2.1,4.55Z'

const colors = themedStyle(
  ({ color }: Vimble, fill?: ColorToken, border?: ColorToken): ViewStyle => ({
    backgroundColor: color(fill),
    borderColor: color(border)
  })
)

const checkFrame = { viewBox: '0 0 14 10', width: 14, height: 10, fill: WHITE, testID: 'checked-icon' }

const Check = () => drawPath(CHECK_MARK, checkFrame)

export function createCheckboxIndicator({ useVimble }: Foundation, useCheckbox: () => CheckboxState) {
  function useCheckboxIndicator(): IndicatorColors {
    const { checked, state } = useCheckbox()
    if (state.disabled)
      return { backgroundColor: checked ? 'fill/neutral/tertiary' : undefined, borderColor: 'border/inactive/primary' }
    return checked ? { backgroundColor: 'fill/active/tertiary' } : { borderColor: 'border/neutral/primary' }
  }

  const CheckboxIndicator = ({ style, testID = 'checkbox-indicator', ...rest }: ViewProps) => {
    const vimble = useVimble()
    const { checked } = useCheckbox()
    const { backgroundColor, borderColor } = useCheckboxIndicator()
    return (
      <View {...rest} testID={testID} style={styles.frame}>
        <View style={[styles.box, !checked && styles.empty, colors(vimble, backgroundColor, borderColor), style]}>
          {checked === 'indeterminate' && <View testID="indeterminate-icon" style={styles.bar} />}
          {checked === true && <Check />}
        </View>
      </View>
    )
  }
  CheckboxIndicator.displayName = 'Checkbox.Indicator'
  return CheckboxIndicator
}

const styles = StyleSheet.create({
  frame: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  box: { width: 20, height: 20, borderRadius: 2, alignItems: 'center', justifyContent: 'center' },
  empty: { borderWidth: 2 },
  bar: { width: 14, height: 2, borderRadius: 1, backgroundColor: WHITE }
})
