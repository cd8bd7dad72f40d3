import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { CommonWarning } from '../../../kit/message/CommonWarning'
import { useAdCreditsFlag } from '../../../kit/slider/useAdCreditsFlag'
import { useStore } from '../../../stores/StoreProvider'

/** Warns if the agent's credits don't cover one day of the open campaign. */
export const ShortOfCredits = observer(() => {
  const { balanceCredit, promotedListingService: service } = useStore()
  const { formatMessage } = useLocalize()
  const hasAdCredits = useAdCreditsFlag()
  useEffect(() => void balanceCredit.fetchCreditInfo(), [balanceCredit])

  const credits = (hasAdCredits ? balanceCredit.ad : balanceCredit.prime)?.amount
  if (credits === undefined || credits >= service.selectedCampaignConfig.budgetValue) return null
  return (
    <CommonWarning
      title={formatMessage({ id: 'promote_listing.not_enough_credits' })}
      message={formatMessage({ id: `promote_listing.contact.account.manager.desc${hasAdCredits ? '.ac' : ''}` })}
    />
  )
})
