import { useNavigation } from '@react-navigation/native'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'

/** Which leads the inbox shows. */
export function LeadFilter() {
  const navigation = useNavigation<ScreenNavigation>()
  return (
    <RootView>
      <Header navigation={navigation} title={translate('leads_filter')} />
    </RootView>
  )
}
