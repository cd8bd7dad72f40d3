import { listingsChanged } from '@core/host-bridge/hostBridge'
import { checkIsSignedInAtom } from '@core/results/rootContainer'
import { CommonActions, type NavigationAction } from '@react-navigation/native'
import { atom } from 'jotai'
import { editsAtom, flushEditsAtom } from '../../fields/edits'
import { postingLoadingAtom } from '../../posting/preview/postingAtoms'
import { currentUserAtom } from '../accountAtoms'
import { isSavedAtom } from '../savedAtoms'
import { hasSavedAtom, isSavingAtom, savedTimesAtom } from '../saving/saveAtoms'

interface Exit {
  /** The navigation action that leaves the editor. */
  action: NavigationAction
  /** "confirming" while the agent has to decide about the draft, "allowed" once they may leave. */
  state: 'checking' | 'confirming' | 'allowed'
  /**
   * Whether the agent is leaving from a screen on top of the editor. If so, the navigation action runs even though the
   * editor isn't focused.
   */
  isFromAbove?: boolean
}

/** The agent's current attempt to leave the editor. */
export const exitAtom = atom<Exit | null>(null)

/**
 * Leaves the editor without confirmation. Runs the given action or, by default, the one in `exitAtom`. Without either,
 * goes back.
 */
export const leaveFlowAtom = atom(null, (get, set, action?: NavigationAction) =>
  set(exitAtom, { ...(action ? { action } : (get(exitAtom) ?? { action: CommonActions.goBack() })), state: 'allowed' })
)

const isSendingAtom = atom(get => get(isSavingAtom) || get(postingLoadingAtom).isLoading)

/** Whether the agent has to stay until a save or a post has finished. False after a sign-out. */
export const isExitBlockedAtom = atom(
  get => get(isSendingAtom) && get(exitAtom)?.state !== 'allowed' && Boolean(get(currentUserAtom))
)

/** Like `isExitBlockedAtom`, but also checks the stored auth token, because atoms are updated late after a sign-out. */
export const checkIsExitBlockedAtom = atom(null, (get, set) => get(isExitBlockedAtom) && set(checkIsSignedInAtom))

/** Lets the agent leave at once if all changes are saved, and otherwise asks for confirmation. */
export const requestExitAtom = atom(null, async (get, set, exit: Omit<Exit, 'state'>) => {
  if (set(checkIsExitBlockedAtom)) return
  set(exitAtom, { ...exit, state: 'checking' })
  await set(flushEditsAtom)
  // A save may have started while the edits were being stored.
  if (set(checkIsExitBlockedAtom)) return set(exitAtom, null)
  // After a sign-out, leave without confirmation, because nobody can save the draft any more.
  const canLeave = get(isSavedAtom) || !set(checkIsSignedInAtom)
  set(exitAtom, { ...exit, state: canLeave ? 'allowed' : 'confirming' })
})

/** Whether leaving right now would lose changes. Browsers don't wait for pending edits when a page closes. */
export const hasUnsavedChangesAtom = atom(null, get => !get(isSavedAtom) || !get(editsAtom).isIdle)

/** Tells the host app (Kelvaro or Sembrio) to reload its lists of listings, if the listing has been saved. */
export const notifyListingsChangedAtom = atom(null, (get, set) => {
  if (!get(hasSavedAtom)) return
  set(hasSavedAtom, false)
  listingsChanged.next()
})

/**
 * Marks the preview and the lists of listings as out of date after a change without a save, such as an upload that ends
 * after the agent has left.
 */
export const markListingChangedAtom = atom(null, (get, set) => {
  set(hasSavedAtom, true)
  set(savedTimesAtom, times => times + 1)
  if (get(exitAtom)?.state === 'allowed') set(notifyListingsChangedAtom)
})
