import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'

interface FilterFooterProps {
  disabledClear: boolean
  disabledApply: boolean
  onPressClear: () => void
  onPressApply: () => void
}

/** Footer with the "Clear" and "Apply" buttons of a form. */
export function FilterFooter({ disabledClear, disabledApply, onPressClear, onPressApply }: FilterFooterProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const onLayout = useFooterLayout()
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderTopWidth={1}
      onLayout={onLayout}
      style={[styles.bar, { gap: spacing('x2'), padding: spacing('x4'), paddingBottom: bottom + 16 }]}
    >
      <Button
        {...injectViewId('filter-clear-button')}
        type="secondary"
        disabled={disabledClear}
        style={styles.button}
        onPress={onPressClear}
      >
        <Button.Text>{formatMessage({ id: 'common.clear' })}</Button.Text>
      </Button>
      <Button
        {...injectViewId('filter-apply-button')}
        type="primary"
        disabled={disabledApply}
        style={styles.button}
        onPress={onPressApply}
      >
        <Button.Text>{formatMessage({ id: 'common.apply' })}</Button.Text>
      </Button>
    </Surface>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  button: { flex: 1, height: 48 }
})
