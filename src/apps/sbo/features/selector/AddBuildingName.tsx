/*
 * Shows a form with one text field and sends its content as a request for a new building. The name
 * starts with the text from the route's parameters and lives in local state afterwards. On success
 * an alert appears and the screen closes; on failure the screen stays open with the name kept, so
 * the agent can try again.
 */
import { useApolloClient } from '@apollo/client/react'
import { NotDoneError } from '@core/network/errors'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { showAlert } from '../../base/dialogs/showAlert'
import { DeepLinkHandler } from '../../base/links/DeepLinkHandler'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { translate } from '../../base/texts/translate'
import { ActionButtonsFooter } from '../../kit/ActionButtonsFooter'
import { TextField } from '../../kit/form/TextField'
import { Header } from '../../kit/header/Header'
import { KeyboardAwareScrollView } from '../../kit/KeyboardAwareScrollView'
import { RootView } from '../../kit/RootView'
import { buildingReportErrorText } from '../../stores/places/buildingReportErrorText'
import { REQUEST_NEW_BUILDING_MUTATION } from '../../stores/places/REQUEST_NEW_BUILDING_MUTATION'

/** Form for asking Sembrio to add a building that the search doesn't find. */
export function AddBuildingName() {
  const navigation = useNavigation<ScreenNavigation>()
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [name, setName] = useState(useRoute<ScreenRoute<'AddBuildingName'>>().params.text)
  const [isSending, setSending] = useState(false)

  async function send() {
    setSending(true)
    // The button is disabled for a blank name, so trimming leaves some text here; ' Lake House '
    // is sent as 'Lake House'.
    const variables = { input: { data: { remark: name.trim() } } }
    try {
      const { data } = await ifLatest(client.mutate({ mutation: REQUEST_NEW_BUILDING_MUTATION, variables }))
      // A reply without response data counts as a failure although the request itself went
      // through; throwing takes it to the same catch as a network error.
      if (!data?.response?.data) throw new NotDoneError('The building request was rejected')
      showAlert(translate('building_requested_title'), translate('building_requested_message'))
      navigation.goBack()
    } catch (error) {
      // Reset on failure alone: after success the footer stays in its loading state while the
      // screen closes.
      setSending(false)
      showAlert(translate('error_title_sorry'), buildingReportErrorText(error))
    }
  }
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header navigation={navigation} title={translate('add_building_name')} />
      <KeyboardAwareScrollView contentContainerStyle={{ padding: 16 }}>
        <TextField label={translate('building_name')} mandatory value={name} onChangeText={setName} maxLength={100} />
      </KeyboardAwareScrollView>
      <ActionButtonsFooter
        firstButtonRemove
        secondButtonTitle={translate('send_request')}
        secondButtonDisabled={!name.trim()}
        secondButtonOnPress={send}
        loading={isSending}
      />
    </RootView>
  )
}
