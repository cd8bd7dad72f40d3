import { useEffect, useRef } from 'react'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { ListingActionTexts } from '../bulk/ListingActionTexts'
import { DoneDialog } from './DoneDialog'

/** How long the message stays once it has been drawn in. */
const REST = 2000

/** Says what has just been done to a listing. */
export function ListingsActionProgressDialog() {
  const { listingsAction, displayActionProgress, setDisplayActionProgress } = useListingsManagement()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // The next message is to stay as long.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each message has a time of its own
  useEffect(() => () => clearTimeout(timer.current), [displayActionProgress])
  if (!displayActionProgress) return null
  return (
    <DoneDialog
      message={ListingActionTexts.progressMessage(listingsAction)}
      onAnimationFinished={() => {
        timer.current = setTimeout(() => setDisplayActionProgress(false), REST)
      }}
    />
  )
}
