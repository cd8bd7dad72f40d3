import { useLocalize } from '../../../base/contexts/useLocalize'
import { LinkRow } from '../LinkRow'

interface PastCampaignRowProps {
  numberOfPastCampaign: number
  handlePress: () => void
}

export function PastCampaignRow({ numberOfPastCampaign, handlePress }: PastCampaignRowProps) {
  const { formatMessage } = useLocalize()
  return (
    <LinkRow
      id="past-campaign"
      iconId="right-arrow-icon"
      text={formatMessage({ id: 'promote_listing.past.campaign.number' }, { number: numberOfPastCampaign })}
      onPress={handlePress}
    />
  )
}
