import { useNavigation } from '@react-navigation/native'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'

/** Every time that the enquirer got in touch. */
export function LeadInterestShownHistory() {
  const navigation = useNavigation<ScreenNavigation>()
  return (
    <RootView>
      <Header navigation={navigation} title={translate('lead_management_lead_details')} />
    </RootView>
  )
}
