import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { localize } from '../../../../base/formats/localize'
import { DeepLinkHandler } from '../../../../base/links/DeepLinkHandler'
import { translate } from '../../../../base/texts/translate'
import { ActionButtonsFooter } from '../../../../kit/ActionButtonsFooter'
import { Header } from '../../../../kit/header/Header'
import { KeyboardAwareScrollView } from '../../../../kit/KeyboardAwareScrollView'
import { AlertBox } from '../../../../kit/message/AlertBox'
import { RootView } from '../../../../kit/RootView'
import { Colors } from '../../../../kit/styles/Colors'
import { Fonts } from '../../../../kit/styles/Fonts'
import { Text } from '../../../../kit/text/Text'
import { withTypedTownship } from '../../../../stores/listing-creation/StepLocation'
import { type ListingCreation, useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import { IssueForm } from './IssueForm'
import { useRequestNewBuildingMutation } from './useRequestNewBuildingMutation'

const textOf = (text: string | null) => ({ en_GB: text?.trim() })

const inputOf = ({ street, issueTypeCode, postalCode, remarks, state, city, township }: ListingCreation) => ({
  data: {
    address: textOf(street),
    issueTypeCode,
    postCode: Number(postalCode),
    remark: remarks?.trim() || null,
    level1: { nanoId: state?.nanoId, text: { en_GB: localize(state?.text) } },
    level2: { text: textOf(city) },
    level3: { text: textOf(township) }
  }
})

/** Reports a building that is missing or wrong in the search. */
export function ReportLocationIssue() {
  const navigation = useNavigation()
  const report = useListingsCreation()
  const { location, freeTextTownship, setReportLocationDataFromAutosuggestion, addressString } = report
  const { requestNewBuildingMutation } = useRequestNewBuildingMutation()
  useEffect(
    () => setReportLocationDataFromAutosuggestion(withTypedTownship(location, freeTextTownship)),
    [location, freeTextTownship, setReportLocationDataFromAutosuggestion]
  )

  const close = () => navigation.isFocused() && navigation.goBack()
  const finish = () => {
    // Closing the form during the request unlocks it, so the agent may already be writing another report.
    if (report.isReportIssueLoading) report.clearReportLocationIssue()
    close()
  }
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header
        navigation={navigation}
        title={translate('report_location_issue')}
        headerLeftIcon="close"
        headerLeftOnPress={() => {
          report.clearReportLocationIssue()
          close()
        }}
      />
      <KeyboardAwareScrollView disableScrollOnKeyboardHide={false} contentContainerStyle={styles.content}>
        <Text style={styles.heading}>{translate('report_location_issue_heading')}</Text>
        <Text style={styles.description}>{translate('report_location_issue_description')}</Text>
        {addressString ? (
          <AlertBox
            type="warning"
            title={translate('report_location_selected_address')}
            subtitle={addressString}
            style={styles.address}
          />
        ) : null}
        <IssueForm />
      </KeyboardAwareScrollView>
      <ActionButtonsFooter
        firstButtonRemove
        secondButtonTitle={translate('report_issue')}
        secondButtonDisabled={report.isreportButtonDisabled}
        secondButtonOnPress={() => void requestNewBuildingMutation({ input: inputOf(report), successCallback: finish })}
        loading={report.isReportIssueLoading}
      />
    </RootView>
  )
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  heading: { ...Fonts.weight500_18, color: Colors.text },
  description: { ...Fonts.weight300_16, lineHeight: 24, marginTop: 8, marginBottom: 16, color: Colors.text02 },
  address: { marginBottom: 16 }
})
