import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ProductTypes } from '../../../../base/constants/adProducts'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Button } from '../../../../kit/button/Button'
import { useRepostListingConfirmationAlert } from '../../../../kit/listing-actions/confirmations'
import { getListingTitle } from '../../../../stores/ad-products/listingFacts'
import { useStore } from '../../../../stores/StoreProvider'
import { ACTIONS } from '../constants'
import { getExpectedCredit } from '../credits'
import { useRepost } from '../useRepost'
import { Details } from './Details'
import { ExpectedRank } from './ExpectedRank'
import type { PanelProps } from './PanelProps'

export const RepostPanel = observer(({ listing, rankData }: PanelProps) => {
  const { balanceCredit } = useStore()
  const { formatMessage, locale } = useLocalize()
  const { handleRepost } = useRepost()
  const confirm = useRepostListingConfirmationAlert()
  const [isPaying, setPaying] = useState(false)
  const expectedCredit = getExpectedCredit(listing, ACTIONS.REPOST)
  const pay = async () => {
    setPaying(true)
    await handleRepost({ item: listing, expectedCredit, rankData })
    setPaying(false)
  }
  return (
    <>
      <Details action={ACTIONS.REPOST} expectedCredit={expectedCredit} creditBalance={balanceCredit.data} />
      <ExpectedRank
        listingId={listing.id}
        productType={ProductTypes.Repost}
        rankData={rankData}
        text={formatMessage({ id: 'listing-rank-modal.repost_suggestion' })}
      />
      <Button
        id="rank-repost"
        title={{ name: formatMessage({ id: 'ad_product.repost' }) }}
        isLoading={isPaying}
        withThrottle
        onPress={() =>
          void confirm.show({
            credits: expectedCredit,
            listingTitle: getListingTitle(listing, locale),
            onConfirm: () => void pay()
          })
        }
      />
    </>
  )
})
