import { listingsNews } from '@core/host-bridge/hostBridge'
import { askIsSignedInAtom } from '@core/results/rootContainer'
import { CommonActions, type NavigationAction } from '@react-navigation/native'
import { atom } from 'jotai'
import { editsAtom, settleEditsAtom } from '../../fields/edits'
import { postingLoadingAtom } from '../../posting/preview/postingAtoms'
import { currentUserAtom } from '../accountAtoms'
import { isSavedAtom } from '../savedAtoms'
import { hasSavedAtom, isSavingAtom } from '../saving/saveAtoms'

interface Exit {
  /** What takes the agent out of the flow. */
  action: NavigationAction
  /** "asked" while the agent is to say what happens to the draft; "free" once nothing holds them. */
  state: 'checking' | 'asked' | 'free'
  /** It comes from a screen above the flow, and does not wait until the flow is in front. */
  isFromAbove?: boolean
}

/** The agent's way out of the flow, from the moment they ask for it. */
export const exitAtom = atom<Exit | null>(null)

/** Leaves the flow without a question, and goes back or wherever the action leads. */
export const leaveFlowAtom = atom(null, (get, set, action?: NavigationAction) =>
  set(exitAtom, { ...(action ? { action } : (get(exitAtom) ?? { action: CommonActions.goBack() })), state: 'free' })
)

const isSendingAtom = atom(get => get(isSavingAtom) || get(postingLoadingAtom).isLoading)

/** The agent stays where they are until it is known what became of a save or a post. Nobody is held after a sign-out. */
export const isHeldAtom = atom(
  get => get(isSendingAtom) && get(exitAtom)?.state !== 'free' && Boolean(get(currentUserAtom))
)

/** The same, asked at the moment. */
export const askIsHeldAtom = atom(null, (get, set) => get(isHeldAtom) && set(askIsSignedInAtom))

/** The agent wants to leave: at once when that loses nothing, else they are asked. */
export const requestExitAtom = atom(null, async (get, set, exit: Omit<Exit, 'state'>) => {
  if (set(askIsHeldAtom)) return
  set(exitAtom, { ...exit, state: 'checking' })
  await set(settleEditsAtom)
  // A save may have begun meanwhile.
  if (set(askIsHeldAtom)) return set(exitAtom, null)
  // After a sign-out there is nobody to ask.
  const isFree = get(isSavedAtom) || !set(askIsSignedInAtom)
  set(exitAtom, { ...exit, state: isFree ? 'free' : 'asked' })
})

/** Whether something is lost by leaving this moment. A page that is closed waits for nothing. */
export const wouldLoseAtom = atom(null, get => !get(isSavedAtom) || !get(editsAtom).isSettled)

/** Tells the flavour, once, that its lists of listings are old. */
export const tellOfSavesAtom = atom(null, (get, set) => {
  if (!get(hasSavedAtom)) return
  set(hasSavedAtom, false)
  listingsNews.next()
})

/** The listing has changed on the server without a save, maybe after its agent has left. */
export const noteChangeAtom = atom(null, (get, set) => {
  set(hasSavedAtom, true)
  if (get(exitAtom)?.state === 'free') set(tellOfSavesAtom)
})
