import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { PROMOTED_LISTING_FAQ, PROMOTED_LISTING_PAST_CAMPAIGNS } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { useStore } from '../../stores/StoreProvider'
import { LinkRow } from './LinkRow'
import { PastCampaignRow } from './reports/PastCampaignRow'

/** Links to the FAQ and, once they have loaded, to the listing's past campaigns. */
export const CampaignLinks = observer(({ listingId }: { listingId: number }) => {
  const { campaignReportService: reports } = useStore()
  const { navigate } = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  const past = reports.listingId === String(listingId) ? (reports.pastCampaignList ?? []) : []
  return (
    <View>
      {past.length > 0 && (
        <PastCampaignRow
          numberOfPastCampaign={past.length}
          handlePress={() => navigate(PROMOTED_LISTING_PAST_CAMPAIGNS, { pastCampaigns: past })}
        />
      )}
      <LinkRow
        id="promote-faq"
        text={formatMessage({ id: 'promote_listing.faq.title' })}
        onPress={() => navigate(PROMOTED_LISTING_FAQ)}
      />
    </View>
  )
})
