import { StackActions } from '@react-navigation/native'
import { atom } from 'jotai'
import { settleEditsAtom } from '../fields/edits'
import { listingAtom } from './draftAtoms'
import { askIsHeldAtom } from './leaving/exitAtoms'
import { Screen } from './Screen'
import { isSavedAtom, isSaveEnabledAtom } from './savedAtoms'

/** What is needed of the stack of steps. */
export interface StepNavigation {
  getState(): { index: number; routes: readonly { name: string }[] }
  navigate(name: string, params?: object, options?: { pop: boolean }): void
  dispatch(action: ReturnType<typeof StackActions.popTo>): void
}

/** The stack that is open; the navigator puts it here. */
export const stepNavigationAtom = atom<StepNavigation | null>(null)

const order = Object.values(Screen)
const isPast = (screen: string | undefined) => order.indexOf(screen as Screen) >= order.indexOf(Screen.PlatformPosting)

/**
 * The one way between steps, back and forth: `set(goToStepAtom, Screen.Price, { from: Screen.Details })`. It stores
 * what the agent has typed, returns to a step that is still open, and first sends the draft to the server where the
 * next step needs it there: an unchanged one could only bring back what others have changed. With `from`, nothing happens when the agent has left that step meanwhile.
 */
export const goToStepAtom = atom(null, async (get, set, to: Screen, { from }: { from?: Screen } = {}) => {
  await set(settleEditsAtom)
  if (set(askIsHeldAtom)) return
  const navigation = get(stepNavigationAtom)
  const draft = get(listingAtom)
  if (!navigation || !draft) return
  const { index, routes } = navigation.getState()
  const current = routes[index]?.name
  if (from && from !== current) return

  if (current === Screen.SaveListing) {
    // It gives its place away, or Back would return to it.
    navigation.dispatch(StackActions.popTo(to))
    return
  }
  // Uploads need the listing's id, and the last steps post what the server has.
  const isNew = !draft.statusCode
  const isSentFirst = to === Screen.Gallery ? isNew : isPast(to) && !isPast(current) && (isNew || !get(isSavedAtom))
  if (!isSentFirst) navigation.navigate(to, undefined, { pop: true })
  else if (get(isSaveEnabledAtom)) navigation.navigate(Screen.SaveListing, { destination: to }, { pop: true })
  else navigation.navigate(Screen.Description, undefined, { pop: true })
})
