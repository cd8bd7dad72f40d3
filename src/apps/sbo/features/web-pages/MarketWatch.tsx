import { useEffect } from 'react'
import { useAppContext } from '../../base/app-context/AppContext'
import { translate } from '../../base/texts/translate'
import { useMarketWatch } from '../../stores/market-watch/useMarketWatch'
import { PageScreen } from './PageScreen'

export function MarketWatch() {
  const { marketWatch } = useAppContext().urls
  const { fetchUnreadNotificationsCount, endIntroduction } = useMarketWatch()
  useEffect(endIntroduction, [endIntroduction])
  return (
    <PageScreen
      title={translate('marketwatch')}
      testId="market-watch"
      address={marketWatch}
      screen="marketWatch"
      onClose={() => void fetchUnreadNotificationsCount()}
    />
  )
}
