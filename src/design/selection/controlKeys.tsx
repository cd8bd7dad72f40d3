import { createContext, type PropsWithChildren, useContext, useId } from 'react'
import { Platform } from 'react-native'

type KeyPress = Omit<KeyboardEvent, 'currentTarget'> & { currentTarget: HTMLElement }

const steps: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 }

const Group = createContext('')

/** Lets the arrow keys move between the choices inside it, wherever they stand. It draws nothing. */
export const ChoiceGroup = ({ children }: PropsWithChildren) => <Group value={useId()}>{children}</Group>

function pressBySpace(event: KeyPress) {
  if (event.key !== ' ' || event.target !== event.currentTarget) return
  // The page would scroll.
  event.preventDefault()
  if (!event.repeat) event.currentTarget.click()
}

function moveOrPress(event: KeyPress) {
  // With these the arrows go back and forward in the browser.
  if (event.altKey || event.metaKey) return
  const step = steps[event.key]
  const choice = event.currentTarget
  if (!step || event.target !== choice) return pressBySpace(event)
  event.preventDefault()
  const group = choice.ownerDocument.querySelectorAll<HTMLElement>(`[data-choice="${choice.dataset.choice}"]`)
  const open = [...group].filter(other => other.getAttribute('aria-disabled') !== 'true')
  open.at((open.indexOf(choice) + step) % open.length)?.focus()
}

const inBrowser = Platform.OS === 'web'

/** For a pressable whose role is not "button": in browsers the space bar presses only buttons by itself. */
export const toggleKeys: object | undefined = inBrowser ? { onKeyDown: pressBySpace } : undefined

/** For a choice of a `ChoiceGroup`: the arrow keys, and the space bar as above. */
export function useChoiceKeys(): object | undefined {
  const group = useContext(Group)
  return inBrowser ? { dataSet: { choice: group }, onKeyDown: moveOrPress } : undefined
}
