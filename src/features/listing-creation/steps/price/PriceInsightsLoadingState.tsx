import { PlaceholderBar } from './PlaceholderBar'
import { PriceInsightsCard } from './PriceInsightsCard'

export const PriceInsightsLoadingState = () => (
  <PriceInsightsCard>
    <PlaceholderBar width="80%" />
    <PlaceholderBar width="80%" />
    <PlaceholderBar width="80%" />
    <PlaceholderBar width="65%" />
    <PlaceholderBar width="75%" />
  </PriceInsightsCard>
)
