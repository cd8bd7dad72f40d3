import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet } from 'react-native'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { InterestHistoryList } from './InterestHistoryList'

/** Lists all enquiries by the current lead's enquirer. */
export function LeadInterestShownHistory() {
  const navigation = useNavigation<ScreenNavigation>()
  return (
    <RootView enforcedBottomInset>
      <Header navigation={navigation} title={translate('lead_management_interest_shown_history')} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <InterestHistoryList lead={useLeadManagement().leadDetails} />
      </ScrollView>
    </RootView>
  )
}

const styles = StyleSheet.create({ content: { padding: 16 } })
