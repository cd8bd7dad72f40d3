import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { NOOP } from '../../../base/constants/common'
import { EDIT_LISTING_MEDIA } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { Form } from '../form/Form'
import { Screen } from '../model/Screen'
import { useSaveListing } from './useSaveListing'
import { useSaveWithCopy } from './useSaveWithCopy'
import { useShowFirstError } from './useShowFirstError'

export const EditListingDetailsScreen = observer(function EditListingDetailsScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const { colors } = useTheme()
  const { save } = useSaveListing()
  const { saveEverywhere } = useSaveWithCopy()
  const scrollView = useRef<ScrollView>(null)
  useShowFirstError(Screen.UnitDetails, scrollView)
  useFocusEffect(useCallback(() => editor.moveToScreen(Screen.UnitDetails), [editor]))

  // Don't use `navigate`: after a save, it would close a page that a link has opened above the editor meanwhile.
  const moveOn = () => editor.moveToNextScreen(() => navigation.push(EDIT_LISTING_MEDIA))
  const next = () => {
    // Ignore the second tap of a double tap, which would move the editor on by two steps.
    if (!navigation.isFocused()) return
    // Save a new listing first, because media need its ID.
    void (editor.listing.id ? moveOn() : save(NOOP, false, moveOn).catch(NOOP))
  }
  return (
    <KeyboardScrollView
      ref={scrollView}
      style={{ backgroundColor: colors.surface }}
      keyboardShouldPersistTaps="handled"
    >
      <Form
        screen={Screen.UnitDetails}
        containerStyle={{ padding: 16 }}
        withFooter
        leftButtonTitle={formatMessage({ id: 'common.save' })}
        leftButtonOnPress={saveEverywhere}
        rightButtonTitle={formatMessage({ id: 'common.next' })}
        rightButtonOnPress={next}
      />
    </KeyboardScrollView>
  )
})
