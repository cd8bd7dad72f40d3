import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ProductTypes } from '../../../../base/constants/adProducts'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Button } from '../../../../kit/button/Button'
import { useStore } from '../../../../stores/StoreProvider'
import { ACTIONS } from '../constants'
import { useZephra, useZephraActivate } from '../useZephra'
import { Details } from './Details'
import { ExpectedRank } from './ExpectedRank'
import type { PanelProps } from './PanelProps'

export const ZephraPanel = observer(({ listing, rankData, onBackPress }: PanelProps) => {
  const { balanceCredit } = useStore()
  const { formatMessage } = useLocalize()
  const { creditToBeCharged } = useZephra(listing)
  const { handleZephraActivate, confirmActivation, endDateZephra } = useZephraActivate(listing, rankData)
  const [isPaying, setPaying] = useState(false)
  const pay = async () => {
    setPaying(true)
    await handleZephraActivate(creditToBeCharged, onBackPress)
    setPaying(false)
  }
  return (
    <>
      <Details
        action={ACTIONS.ZEPHRA}
        expectedCredit={creditToBeCharged}
        creditBalance={balanceCredit.data}
        endDate={endDateZephra}
      />
      <ExpectedRank
        listingId={listing.id}
        productType={ProductTypes.Zephra}
        rankData={rankData}
        text={formatMessage({ id: 'listing-rank-modal.zephra_suggestion' })}
      />
      <Button
        id="rank-zephra"
        title={{ name: formatMessage({ id: 'listing-rank-modal.activate_zephra' }) }}
        isLoading={isPaying}
        withThrottle
        onPress={() => confirmActivation(creditToBeCharged, () => void pay())}
      />
    </>
  )
})
