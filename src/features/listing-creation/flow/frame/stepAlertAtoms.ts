import { atom } from 'jotai'
import type { TextKey } from '../../texts/useTexts'

export interface StepAlert {
  isVisible: boolean
  description: string
  /** Title of the step that the alert is about. */
  step?: TextKey
  /** Defaults to a title about missing required fields. */
  title?: string
  /** Colour scheme of the alert. Defaults to "red". */
  color?: string
}

const hidden: StepAlert = { isVisible: false, description: '', step: undefined }

/** The editor's alert. There is only one at a time. */
export const listingCreationAlertAtom = atom(hidden)

export const hideStepAlertAtom = atom(null, (_get, set) => set(listingCreationAlertAtom, hidden))

/** Message about the last failed save. Null once the alert shows the message. */
export const saveListingErrorAtom = atom<string | null>(null)
