import { useEffect, useState } from 'react'
import { useAppContext } from '../../base/app-context/AppContext'
import { deepLink } from '../../base/links/deepLinks'
import { translate } from '../../base/texts/translate'
import { useMarketWatch } from '../../stores/market-watch/useMarketWatch'
import { marketWatchAddress } from './marketWatchAddress'
import { PageScreen } from './PageScreen'

export function MarketWatch() {
  const { marketWatch } = useAppContext().urls
  const { fetchUnreadNotificationsCount, endIntroduction } = useMarketWatch()
  const [address] = useState(() => marketWatchAddress(marketWatch, deepLink.ldmLink, Date.now()))
  useEffect(endIntroduction, [endIntroduction])
  useEffect(() => () => deepLink.updateLdmLink(''), [])
  // In an effect, so that it runs however the agent leaves.
  useEffect(() => () => void fetchUnreadNotificationsCount(), [fetchUnreadNotificationsCount])
  return (
    <PageScreen
      title={translate('marketwatch')}
      testId="market-watch"
      address={address}
      screen="marketWatch"
      hasCross
    />
  )
}
