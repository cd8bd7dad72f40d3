import { useNavigation } from '@react-navigation/native'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'

/** One enquiry. */
export function LeadDetailsScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  return (
    <RootView>
      <Header navigation={navigation} title={translate('lead_management_lead_details')} />
    </RootView>
  )
}
