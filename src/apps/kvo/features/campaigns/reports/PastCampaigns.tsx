import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation, useRoute } from '@react-navigation/native'
import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { FlatList, StyleSheet } from 'react-native'
import {
  PROMOTED_LISTING_PAST_CAMPAIGN,
  type PROMOTED_LISTING_PAST_CAMPAIGNS
} from '../../../base/constants/screenNames'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { Line } from '../../../kit/Line'
import { useStore } from '../../../stores/StoreProvider'
import type { PastCampaign } from '../CampaignReportService'
import { LoaderContent } from '../LoaderContent'
import { useStepBack } from '../useStepBack'
import { ListItem } from './ListItem'

export const PastCampaigns = observer(() => {
  const { pastCampaigns, fromZephra } = useRoute<ScreenRoute<typeof PROMOTED_LISTING_PAST_CAMPAIGNS>>().params
  const { fetchStatus, pastCampaignList } = useStore().campaignReportService
  const navigation = useNavigation<ScreenNavigation>()
  useStepBack()

  if (fetchStatus.loading && !pastCampaignList?.length) return <LoaderContent />
  if (!pastCampaignList) return null
  const open = ({ listingId, campaignId }: PastCampaign) =>
    navigation.navigate(PROMOTED_LISTING_PAST_CAMPAIGN, { listingId, campaignId, showStopped: false, fromZephra })
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <FlatList
        {...injectViewId('past-campaign-list')}
        data={pastCampaigns}
        keyExtractor={({ campaignId }) => String(campaignId)}
        renderItem={({ item }) => <ListItem item={item} handlePress={open} />}
        ItemSeparatorComponent={Separator}
        contentContainerStyle={styles.list}
      />
    </Surface>
  )
})

const Separator = () => <Line id="past-campaign-line-solid" />

const styles = StyleSheet.create({ screen: { flex: 1 }, list: { paddingHorizontal: 16 } })
