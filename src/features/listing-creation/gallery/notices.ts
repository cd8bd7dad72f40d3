import { t } from '@core/translations/i18n'
import { atom } from 'jotai'
import { currentScreenAtom } from '../flow/header/headerAtoms'
import { Screen } from '../flow/Screen'
import { ListingCreationTranslation } from '../ListingCreationTranslation'
import type { TextKey } from '../texts/useTexts'
import { showAlertAtom } from './alertAtoms'

/** The text of a key, for what is told when no screen may be there. */
export const say = (key: TextKey, values?: Record<string, unknown>): string =>
  t(key, { ns: ListingCreationTranslation.namespace, ...values })

export const tellAtom = atom(null, (_get, set, key: TextKey) =>
  set(showAlertAtom, { color: 'gray', description: say(key), offsetBottomNav: true })
)

export const tellSuccessAtom = atom(null, (_get, set, key: TextKey) =>
  set(showAlertAtom, { color: 'green', description: say(key), offsetBottomNav: true })
)

/** An agent who is in another step finds it when they come back. */
export const tellFailureAtom = atom(null, (get, set, key: TextKey) =>
  set(showAlertAtom, {
    color: 'red',
    heading: say('common_something_went_wrong'),
    description: say(key),
    offsetBottomNav: true,
    autoHide: get(currentScreenAtom) === Screen.Gallery
  })
)

/** The service may still be at work: nothing is claimed. */
export const tellOpenOutcomeAtom = atom(null, (_get, set) =>
  set(showAlertAtom, {
    color: 'orange',
    heading: say('outcome_open_title'),
    description: say('outcome_open_description'),
    offsetBottomNav: true,
    autoHide: false
  })
)
