import { useAppContext } from '../../base/app-context/AppContext'
import { translate } from '../../base/texts/translate'
import { PageScreen } from './PageScreen'

export function MarketAnalytics() {
  const { marketAnalytics } = useAppContext().urls
  return (
    <PageScreen
      title={translate('market_analytics')}
      testId="market-analytics"
      address={marketAnalytics}
      screen="marketAnalytics"
      hasCloseButton
    />
  )
}
