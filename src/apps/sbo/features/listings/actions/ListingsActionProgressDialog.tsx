import { useEffect, useRef } from 'react'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { ListingActionTexts } from '../bulk/ListingActionTexts'
import { DoneDialog } from './DoneDialog'

/** How long the message stays after `onAnimationFinished`, in ms. */
const EXTRA_TIME = 2000

/** Shows the result of the last action on a listing. */
export function ListingsActionProgressDialog() {
  const { listingsAction, displayActionProgress, setDisplayActionProgress } = useListingsManagement()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each message restarts the timer
  useEffect(() => () => clearTimeout(timer.current), [displayActionProgress])
  if (!displayActionProgress) return null
  return (
    <DoneDialog
      message={ListingActionTexts.progressMessage(listingsAction)}
      onAnimationFinished={() => {
        timer.current = setTimeout(() => setDisplayActionProgress(false), EXTRA_TIME)
      }}
    />
  )
}
