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
  // Use an effect, so that this also runs when the agent leaves through the menu or a link.
  useEffect(() => () => void fetchUnreadNotificationsCount(), [fetchUnreadNotificationsCount])
  return (
    <PageScreen
      title={translate('marketwatch')}
      testId="market-watch"
      address={address}
      screen="marketWatch"
      hasCloseButton
    />
  )
}
