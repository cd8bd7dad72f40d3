import { EmptyList } from '../parts/EmptyList'

/** Shown if there are no slots. */
export const NoResults = ({ isSearching = false }: { isSearching?: boolean }) => (
  <EmptyList
    title="featured_agent.no_results_title"
    description={isSearching ? 'featured_agent.no_search_results_description' : 'featured_agent.no_results_description'}
  />
)
