import { type ListingPriorityTabKey, ListingPriorityTabKeys } from '../../../stores/featured-agent/keys'
import { EmptyList } from '../parts/EmptyList'

/** Shown if the agent has no listing of this type for the slot. */
export function NoResults({ tabKey }: { tabKey: ListingPriorityTabKey }) {
  const type = tabKey === ListingPriorityTabKeys.Sale ? 'sale' : 'rent'
  return (
    <EmptyList
      title="featured_agent.listing_priority.no_results_title"
      description={`featured_agent.listing_priority.no_${type}_results_description`}
    />
  )
}
