/** Placeholder row of an empty list. */
interface EmptyRow {
  type: 'empty'
}

interface Listed<Row> {
  data: readonly (Row | EmptyRow)[]
  nextPageToken: string | null
}

export const ListingHelper = {
  isCrossListedStatus: (code: unknown): boolean => code === 2 || code === 3,

  /** Updates a list after a page has loaded. Returns all rows of the list, and the token of the next page. */
  getListingProps<Row>(
    state: Listed<Row> & { fetchingMore?: boolean },
    page: readonly Row[],
    searchText?: string | null,
    nextPageToken: string | null = null
  ): Listed<Row> {
    if (state.fetchingMore) return { data: [...state.data, ...page], nextPageToken }
    if (page.length === 0) return { data: [{ type: 'empty' }], nextPageToken: null }
    if (searchText) return { data: state.data, nextPageToken: state.nextPageToken }
    return { data: page, nextPageToken }
  }
}
