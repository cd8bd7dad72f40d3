import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { Form } from '../form/Form'
import type { FieldRecord } from '../model/FieldRecord'
import { Screen } from '../model/Screen'
import { useShowFirstError } from '../stack/useShowFirstError'
import { FormFieldFooter } from './FormFieldFooter'
import { LocationFooter } from './LocationFooter'
import { Note } from './Note'

const renderFooter = (field: FieldRecord) => <FormFieldFooter field={field} />

export const EditListingLocationScreen = observer(function EditListingLocationScreen() {
  const { editListing: editor } = useStore()
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const step = editor.getScreen(Screen.Location)
  const scrollView = useRef<ScrollView>(null)
  useShowFirstError(Screen.Location, scrollView)
  useFocusEffect(
    useCallback(() => {
      editor.moveToScreen(Screen.Location)
      // End the search when the agent leaves. Otherwise, the search text would look like the listing's location.
      return () => step.endSearch()
    }, [editor, step])
  )
  const projectId = editor.pick(({ property }) => property?.id)
  const { property: former } = editor.originalListing
  const hasMoved = Boolean(projectId && former) && String(projectId) !== String(former?.id)
  useEffect(() => {
    if (projectId) void step.loadAddresses()
  }, [step, projectId])

  return (
    <KeyboardScrollView
      ref={scrollView}
      style={{ backgroundColor: colors.surface }}
      contentContainerStyle={{ flexGrow: 1, padding: 16, rowGap: 16 }}
      keyboardShouldPersistTaps="handled"
    >
      <Form screen={Screen.Location} renderFormFieldFooter={renderFooter} />
      {hasMoved && (
        <Note
          id="moved-note"
          title={formatMessage({ id: 'edit_listings.moved_title' })}
          description={formatMessage({ id: 'edit_listings.moved_description' }, { former: former?.name })}
        />
      )}
      {editor.isShowCannotEditAnymoreNoteForTempProperty && (
        <Note
          id="temporary-location-note"
          title={formatMessage({ id: 'edit_listings.note_title' })}
          description={formatMessage({ id: 'edit_listings.note_description' })}
        />
      )}
      {step.fields.length > 0 && <LocationFooter />}
    </KeyboardScrollView>
  )
})
