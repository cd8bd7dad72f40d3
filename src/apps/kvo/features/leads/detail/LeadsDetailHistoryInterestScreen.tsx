import { useNavigation } from '@react-navigation/native'
import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { FlatList, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Cancel } from '../../../kit/icons/Cancel'
import { NavBar } from '../../../kit/nav-bar/NavBar'
import { useStore } from '../../../stores/StoreProvider'
import { LeadHistoryList } from './LeadHistoryList'

/** All enquiries that this person has sent to the agent. */
export const LeadsDetailHistoryInterestScreen = observer(() => {
  const { data: lead } = useStore().leadsDetailService
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const navigation = useNavigation()
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.page}>
      <NavBar
        type="title-caption"
        safeArea
        title={formatMessage({ id: 'lead.details.history' })}
        titleTypography="label/m"
        leftIcon={Cancel}
        leftIconLabel={formatMessage({ id: 'common.close' })}
        onLeftIconPress={navigation.goBack}
        borderBottomWidth={1}
      />
      <FlatList
        bounces={false}
        data={lead?.leadInsights?.interestHistory ?? []}
        keyExtractor={(_, index) => `lead-history-interest-shown-${index}`}
        renderItem={({ item, index }) => <LeadHistoryList item={item} index={index} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </Surface>
  )
})

const styles = StyleSheet.create({ page: { flex: 1 } })
