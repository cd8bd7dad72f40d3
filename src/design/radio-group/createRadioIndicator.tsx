import { StyleSheet, View, type ViewProps } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { PressableState } from '../surface/pressableState'
import type { ColorToken } from '../theme/tokenPaths'

/** State that a radio button shares with its parts. */
export interface RadioState {
  state: PressableState
  value: unknown
  checked: boolean
}

export function createRadioIndicator({ useVimble }: Foundation, useRadio: () => RadioState) {
  function useRadioIndicatorColor(): ColorToken {
    const { state, checked } = useRadio()
    if (state.disabled) return 'icon/inactive/primary'
    return checked ? 'icon/active/primary' : 'icon/active/secondary'
  }

  const RadioIndicator = ({ style, ...rest }: ViewProps) => {
    const color = useVimble().color(useRadioIndicatorColor())
    return (
      <View {...rest} style={[styles.frame, style]}>
        <View style={[styles.ring, { borderColor: color }]}>
          {useRadio().checked && <View style={[styles.dot, { backgroundColor: color }]} />}
        </View>
      </View>
    )
  }
  RadioIndicator.displayName = 'RadioGroup.Radio.Indicator'
  return RadioIndicator
}

const styles = StyleSheet.create({
  frame: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 20, height: 20, borderRadius: 10, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6 }
})
