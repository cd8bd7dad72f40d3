import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { VL_AUTOMATION_IDS } from '../config'

export interface FooterAction extends Omit<ComponentProps<typeof Button>, 'children' | 'testID'> {
  testId: string
  label: string
}

/** Maximum length of a label that fits into half a row, in characters. */
const shortLabel = 6

/** Footer with the buttons of a screen. */
export function VLApplicationFooter({ actions }: { actions: readonly FooterAction[] }) {
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const onLayout = useFooterLayout()
  if (actions.length === 0) return null
  const isColumn = actions.length > 1 && actions.some(({ label }) => label.length > shortLabel)
  return (
    <View
      {...injectViewId(VL_AUTOMATION_IDS.MODAL_FOOTER)}
      onLayout={onLayout}
      style={[
        !isColumn && styles.row,
        { gap: spacing('x3'), padding: spacing('x4'), paddingBottom: spacing('x4') + bottom }
      ]}
    >
      {actions.map(({ testId, label, disabled, ...button }) => (
        <Button
          key={testId}
          {...injectViewId(testId)}
          {...button}
          disabled={disabled}
          accessibilityState={{ disabled }}
          style={!isColumn && styles.share}
        >
          <Button.Text testID={`${testId}-text`}>{label}</Button.Text>
        </Button>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, share: { flex: 1 } })
