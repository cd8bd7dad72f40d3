import { late } from '@vimble/foundation/late'
import { StyleSheet, View } from 'react-native'
import { Colors } from '../../../kit/styles/Colors'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { OldInboxAndToggle } from './OldInboxAndToggle'
import { SearchBar } from './SearchBar'

const LeadSearch = late(async () => (await import('../search/LeadSearch')).LeadSearch)

/** What narrows the list, and the ways to change it. */
export function LeadsHeader() {
  const { isSuggestionModalVisible, hideSuggestionModal } = useLeadManagement()
  return (
    <View style={styles.header}>
      <SearchBar />
      <OldInboxAndToggle />
      {isSuggestionModalVisible ? <LeadSearch onBackPress={hideSuggestionModal} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({ header: { borderBottomWidth: 1, borderBottomColor: Colors.divider } })
