/** What a GraphQL service has been given names for, and what the app can do without. */
interface OpenNames {
  /** Types that a document may name. GraphQL's own need no mention. */
  types?: string[]
  /** Fields, arguments and members of inputs that a real service may lack: "Listing.statusDate", "Query.listings.sortByCode". */
  lacks?: string[]
}

/** By the path of the service. One unknown name refuses a whole document. */
export const openNames: Record<string, OpenNames> = {}
