import { KeyboardScrollView } from '@platform/KeyboardScrollView'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { Form } from '../form/Form'
import { Screen } from '../model/Screen'

export function EditListingSummaryScreen() {
  const { editListing: editor } = useStore()
  const { colors } = useTheme()
  useFocusEffect(useCallback(() => editor.moveToScreen(Screen.Summary), [editor]))
  return (
    <KeyboardScrollView style={{ backgroundColor: colors.surface }} keyboardShouldPersistTaps="handled">
      <Form screen={Screen.Summary} containerStyle={{ padding: 16 }} />
    </KeyboardScrollView>
  )
}
