import { t } from '@core/translations/i18n'
import { atom } from 'jotai'
import { currentScreenAtom } from '../flow/header/headerAtoms'
import { Screen } from '../flow/Screen'
import { ListingCreationTranslation } from '../ListingCreationTranslation'
import type { TextKey } from '../texts/useTexts'
import { showAlertAtom } from './alertAtoms'

/** Translates a text outside of components, for messages that don't depend on a screen. */
export const say = (key: TextKey, values?: Record<string, unknown>): string =>
  t(key, { ns: ListingCreationTranslation.namespace, ...values })

export const tellAtom = atom(null, (_get, set, key: TextKey) =>
  set(showAlertAtom, { color: 'gray', description: say(key), offsetBottomNav: true })
)

export const tellSuccessAtom = atom(null, (_get, set, key: TextKey) =>
  set(showAlertAtom, { color: 'green', description: say(key), offsetBottomNav: true })
)

/** If the agent is in another step, the alert stays until they return to the gallery. */
export const tellFailureAtom = atom(null, (get, set, key: TextKey) =>
  set(showAlertAtom, {
    color: 'red',
    heading: say('common_something_went_wrong'),
    description: say(key),
    offsetBottomNav: true,
    autoHide: get(currentScreenAtom) === Screen.Gallery
  })
)

/** For changes that the service may still carry out. */
export const tellOpenOutcomeAtom = atom(null, (_get, set) =>
  set(showAlertAtom, {
    color: 'orange',
    heading: say('outcome_open_title'),
    description: say('outcome_open_description'),
    offsetBottomNav: true,
    autoHide: false
  })
)
