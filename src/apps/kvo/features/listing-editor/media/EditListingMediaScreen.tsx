import { KeyboardScrollView } from '@platform/KeyboardScrollView'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { Form } from '../form/Form'
import { Screen } from '../model/Screen'

export function EditListingMediaScreen() {
  const { editListing: editor } = useStore()
  const { colors } = useTheme()
  useFocusEffect(useCallback(() => editor.moveToScreen(Screen.Media), [editor]))
  return (
    <KeyboardScrollView style={{ backgroundColor: colors.surface }} keyboardShouldPersistTaps="handled">
      <Form screen={Screen.Media} containerStyle={{ padding: 16 }} />
    </KeyboardScrollView>
  )
}
