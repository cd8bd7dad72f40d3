import { useNavigation } from '@react-navigation/native'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Header } from '../../../kit/header/Header'
import { SectionPlaceholder } from '../../../kit/progress/SectionPlaceholder'
import { RootView } from '../../../kit/RootView'
import { Colors } from '../../../kit/styles/Colors'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { OldInboxAndToggle } from './OldInboxAndToggle'
import { SearchBar } from './SearchBar'

/** Closable modal that is shown while the search screen loads. */
function LoadingSearch() {
  const { hideSuggestionModal } = useLeadManagement()
  const title = translate('leads_search_bar_placeholder')
  return (
    <ModalWindow aria-label={title} onRequestClose={hideSuggestionModal}>
      <RootView>
        <Header navigation={useNavigation()} title={title} headerLeftOnPress={hideSuggestionModal} />
        <SectionPlaceholder />
      </RootView>
    </ModalWindow>
  )
}
const LeadSearch = lazyComponent(async () => (await import('../search/LeadSearch')).LeadSearch, LoadingSearch)

/** The search bar and quick filters above the list. */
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
