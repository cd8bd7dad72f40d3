export function HighlightedListingsDetails(_: { onViewAllListingPress: () => void }) {
  return null
}
