import { t } from '@core/translations/i18n'
import { atom } from 'jotai'
import { currentScreenAtom } from '../flow/header/headerAtoms'
import { Screen } from '../flow/Screen'
import { ListingCreationTranslation } from '../ListingCreationTranslation'
import type { TextKey } from '../texts/useTexts'
import { showAlertAtom } from './alertAtoms'

/** Translates a text outside of components, for messages that don't depend on a screen. */
export const translate = (key: TextKey, values?: Record<string, unknown>): string =>
  t(key, { ns: ListingCreationTranslation.namespace, ...values })

export const showInfoAtom = atom(null, (_get, set, key: TextKey) =>
  set(showAlertAtom, { color: 'gray', description: translate(key), offsetBottomNav: true })
)

export const showSuccessAtom = atom(null, (_get, set, key: TextKey) =>
  set(showAlertAtom, { color: 'green', description: translate(key), offsetBottomNav: true })
)

/** Shows an error. If the agent is in another step, the alert stays until they return to the gallery. */
export const showErrorAtom = atom(null, (get, set, key: TextKey) =>
  set(showAlertAtom, {
    color: 'red',
    heading: translate('common_something_went_wrong'),
    description: translate(key),
    offsetBottomNav: true,
    autoHide: get(currentScreenAtom) === Screen.Gallery
  })
)

/** Warns that the gallery may have changed, because the response to a request was lost. */
export const showUnknownOutcomeAtom = atom(null, (_get, set) =>
  set(showAlertAtom, {
    color: 'orange',
    heading: translate('outcome_open_title'),
    description: translate('outcome_open_description'),
    offsetBottomNav: true,
    autoHide: false
  })
)
