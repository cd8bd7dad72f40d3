import { listingsChanged } from '@core/host-bridge/hostBridge'
import { checkIsSignedInAtom } from '@core/results/rootContainer'
import { CommonActions, type NavigationAction } from '@react-navigation/native'
import { atom } from 'jotai'
import { editsAtom, flushEditsAtom } from '../../fields/edits'
import { postingLoadingAtom } from '../../posting/preview/postingAtoms'
import { currentUserAtom } from '../accountAtoms'
import { isSavedAtom } from '../savedAtoms'
import { hasSavedAtom, isSavingAtom } from '../saving/saveAtoms'

interface Exit {
  /** The navigation action that leaves the editor. */
  action: NavigationAction
  /** "confirming" while the agent has to decide about the draft, "allowed" once they may leave. */
  state: 'checking' | 'confirming' | 'allowed'
  /**
   * Whether the action comes from a screen above the editor. It is then carried out although the editor has no focus.
   */
  isFromAbove?: boolean
}

/** The agent's current attempt to leave the editor. */
export const exitAtom = atom<Exit | null>(null)

/** Leaves the editor without confirmation: by this action, by the one that the agent has started, or by going back. */
export const leaveFlowAtom = atom(null, (get, set, action?: NavigationAction) =>
  set(exitAtom, { ...(action ? { action } : (get(exitAtom) ?? { action: CommonActions.goBack() })), state: 'allowed' })
)

const isSendingAtom = atom(get => get(isSavingAtom) || get(postingLoadingAtom).isLoading)

/** Whether the agent has to stay until a save or a post has finished. False after a sign-out. */
export const isExitBlockedAtom = atom(
  get => get(isSendingAtom) && get(exitAtom)?.state !== 'allowed' && Boolean(get(currentUserAtom))
)

/** Like `isExitBlockedAtom`, but also checks whether the agent is still signed in. */
export const checkIsExitBlockedAtom = atom(null, (get, set) => get(isExitBlockedAtom) && set(checkIsSignedInAtom))

/** Lets the agent leave at once if all changes are saved, and otherwise asks for confirmation. */
export const requestExitAtom = atom(null, async (get, set, exit: Omit<Exit, 'state'>) => {
  if (set(checkIsExitBlockedAtom)) return
  set(exitAtom, { ...exit, state: 'checking' })
  await set(flushEditsAtom)
  // A save may have begun meanwhile.
  if (set(checkIsExitBlockedAtom)) return set(exitAtom, null)
  // After a sign-out, there is nobody to ask.
  const canLeave = get(isSavedAtom) || !set(checkIsSignedInAtom)
  set(exitAtom, { ...exit, state: canLeave ? 'allowed' : 'confirming' })
})

/** Whether leaving right now would lose changes. A closing page can't wait for pending edits. */
export const hasUnsavedChangesAtom = atom(null, get => !get(isSavedAtom) || !get(editsAtom).isIdle)

/** Notifies the flavour, once, that its lists of listings are out of date. */
export const notifyListingsChangedAtom = atom(null, (get, set) => {
  if (!get(hasSavedAtom)) return
  set(hasSavedAtom, false)
  listingsChanged.next()
})

/** Records that the listing has changed on the server without a save, possibly after the agent has left. */
export const markListingChangedAtom = atom(null, (get, set) => {
  set(hasSavedAtom, true)
  if (get(exitAtom)?.state === 'allowed') set(notifyListingsChangedAtom)
})
