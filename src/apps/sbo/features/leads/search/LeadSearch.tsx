interface LeadSearchProps {
  onBackPress: () => void
}

/** Finds a listing or an enquirer, whose leads the inbox then shows alone. */
export const LeadSearch = (_: LeadSearchProps) => null
