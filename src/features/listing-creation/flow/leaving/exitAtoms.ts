import { listingsChanged } from '@core/host-bridge/hostBridge'
import { checkIsSignedInAtom } from '@core/results/rootContainer'
import { CommonActions, type NavigationAction } from '@react-navigation/native'
import { atom } from 'jotai'
import { editsAtom, settleEditsAtom } from '../../fields/edits'
import { postingLoadingAtom } from '../../posting/preview/postingAtoms'
import { currentUserAtom } from '../accountAtoms'
import { isSavedAtom } from '../savedAtoms'
import { hasSavedAtom, isSavingAtom } from '../saving/saveAtoms'

interface Exit {
  /** The navigation action that leaves the flow. */
  action: NavigationAction
  /** "asked" while the agent has to decide about the draft, "free" once they may leave. */
  state: 'checking' | 'asked' | 'free'
  /** Whether the action comes from a screen above the flow. It is then carried out without the flow's focus. */
  isFromAbove?: boolean
}

/** The agent's current attempt to leave the flow. */
export const exitAtom = atom<Exit | null>(null)

/** Leaves the flow without a question: by this action, by the one that the agent has started, or by going back. */
export const leaveFlowAtom = atom(null, (get, set, action?: NavigationAction) =>
  set(exitAtom, { ...(action ? { action } : (get(exitAtom) ?? { action: CommonActions.goBack() })), state: 'free' })
)

const isSendingAtom = atom(get => get(isSavingAtom) || get(postingLoadingAtom).isLoading)

/** Keeps the agent in the flow until a save or a post has finished. Ends with a sign-out. */
export const isHeldAtom = atom(
  get => get(isSendingAtom) && get(exitAtom)?.state !== 'free' && Boolean(get(currentUserAtom))
)

/** Like `isHeldAtom`, but also reads whether the agent is still signed in. */
export const askIsHeldAtom = atom(null, (get, set) => get(isHeldAtom) && set(checkIsSignedInAtom))

/** Lets the agent leave at once if that loses nothing, and otherwise asks them. */
export const requestExitAtom = atom(null, async (get, set, exit: Omit<Exit, 'state'>) => {
  if (set(askIsHeldAtom)) return
  set(exitAtom, { ...exit, state: 'checking' })
  await set(settleEditsAtom)
  // A save may have begun meanwhile.
  if (set(askIsHeldAtom)) return set(exitAtom, null)
  // After a sign-out there is nobody to ask.
  const isFree = get(isSavedAtom) || !set(checkIsSignedInAtom)
  set(exitAtom, { ...exit, state: isFree ? 'free' : 'asked' })
})

/** Whether leaving right now would lose something. A closing page can't wait for pending edits. */
export const wouldLoseAtom = atom(null, get => !get(isSavedAtom) || !get(editsAtom).isSettled)

/** Notifies the flavour, once, that its lists of listings are out of date. */
export const tellOfSavesAtom = atom(null, (get, set) => {
  if (!get(hasSavedAtom)) return
  set(hasSavedAtom, false)
  listingsChanged.next()
})

/** Records that the listing has changed on the server without a save, possibly after the agent has left. */
export const noteChangeAtom = atom(null, (get, set) => {
  set(hasSavedAtom, true)
  if (get(exitAtom)?.state === 'free') set(tellOfSavesAtom)
})
