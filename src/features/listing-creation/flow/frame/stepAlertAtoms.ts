import { atom } from 'jotai'
import type { TextKey } from '../../texts/useTexts'

interface StepAlert {
  isVisible: boolean
  description: string
  /** The title of the step that it is about. */
  step?: TextKey
  /** Without one, the alert says that something is missing. */
  title?: string
  /** A colour scheme of the design system's alerts; "red" without one. */
  color?: string
}

const hidden: StepAlert = { isVisible: false, description: '', step: undefined }

/** The one alert of the flow. */
export const listingCreationAlertAtom = atom(hidden)

export const hideStepAlertAtom = atom(null, (_get, set) => set(listingCreationAlertAtom, hidden))

/** Why the last save has failed, until the alert shows it. */
export const saveListingErrorAtom = atom<string | null>(null)
