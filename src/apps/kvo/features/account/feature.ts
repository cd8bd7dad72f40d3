import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { ReactElement } from 'react'
import type { KeyboardTypeOptions } from 'react-native'
import { agentProfileUrl } from '../../base/addresses/pageUrls'
import {
  ACCOUNT_SETTINGS,
  DROPDOWN_SELECT,
  EDIT_PROFILE,
  EDIT_STREET_ADDRESS,
  EMAIL_AND_NEWSLETTER,
  HELP_SUPPORT,
  MODAL_WEB_VIEW
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { mainHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { dropdownNavigationOptions, textEntryNavigationOptions } from '../../kit/header-options/mainModals'
import { openURL } from '../../kit/links/openURL'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import root from '../../stores/AppStore'
import type { DropdownItem } from './entry/DropdownSelectScreen'
import { en } from './texts/en'
import { th } from './texts/th'

/** Passed to callbacks, so that they can close the screen. */
interface Closable {
  goBack(): void
}

type AccountTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends AccountTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [EDIT_PROFILE]: { scrollToAgentVerification?: boolean } | undefined
    [HELP_SUPPORT]: undefined
    [EDIT_STREET_ADDRESS]: {
      headerTitle?: string
      firstValue?: string
      firstValueName: string
      /** Ignored without `secondValueName`. */
      secondValue?: string
      secondValueName?: string
      /** Keyboard of the first field. */
      keyboardType?: KeyboardTypeOptions
      isMultiline?: boolean
      /** Validates the screen's first text field. Returns an error message, or undefined if the value is valid. */
      validate?: (first: string) => string | undefined
      onSavePressed: (first: string, second?: string) => void
      /** Defaults to true. */
      goBackOnSave?: boolean
    }
    [DROPDOWN_SELECT]:
      | {
          headerTitle?: string
          data?: readonly DropdownItem[]
          selectedCode?: string
          onSelect?: (code: string, screen: Closable) => void
          isSearchBarVisible?: boolean
          isSeparatorVisible?: boolean
          isSaveButtonVisible?: boolean
          isSaveButtonActive?: (code: string | undefined) => boolean
          onSaveButtonPress?: (code: string | undefined, screen: Closable) => void
          renderFooter?: () => ReactElement
          disabledOptions?: readonly string[]
        }
      | undefined
  }
}

const Settings = lazyComponent(async () => (await import('./settings/AccountSettingsScreen')).AccountSettingsScreen)
const Newsletter = lazyComponent(
  async () => (await import('./settings/EmailAndNewsletterScreen')).EmailAndNewsletterScreen
)
const HelpSupport = lazyComponent(async () => (await import('./settings/HelpSupportScreen')).HelpSupportScreen)
const EditProfile = lazyComponent(async () => (await import('./profile/EditProfileScreen')).EditProfileScreen)
const ValueEdit = lazyComponent(async () => (await import('./entry/ValueEditScreen')).ValueEditScreen)
const DropdownSelect = lazyComponent(async () => (await import('./entry/DropdownSelectScreen')).DropdownSelectScreen)

export const account: Feature = {
  texts: { en, th },
  mainScreens: {
    [ACCOUNT_SETTINGS]: {
      component: Settings,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'more.account_settings' }))
    },
    [EMAIL_AND_NEWSLETTER]: {
      component: Newsletter,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'more.newsletters' }))
    },
    [HELP_SUPPORT]: {
      component: HelpSupport,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'help_support.title' }))
    },
    [EDIT_PROFILE]: {
      component: EditProfile,
      // Keeps a deep link from opening a second editor over unsaved changes.
      isSingle: true,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'more.edit_profile' }))
    }
  },
  // Keep these screens modal. A deep link to a main screen closes modals first, which warns the agent of unsaved text.
  modalScreens: {
    [EDIT_STREET_ADDRESS]: { component: ValueEdit, options: textEntryNavigationOptions },
    [DROPDOWN_SELECT]: { component: DropdownSelect, options: dropdownNavigationOptions }
  },
  pageViews: {
    [ACCOUNT_SETTINGS]: 'Account Settings',
    [EMAIL_AND_NEWSLETTER]: 'Email and Newsletter',
    [HELP_SUPPORT]: 'Help and Support',
    [EDIT_PROFILE]: 'Edit Profile'
  },
  links: {
    pages: {
      [DeeplinkScreens.Account]: () => openURL(EDIT_PROFILE),
      [DeeplinkScreens.AccountAgentVerification]: () => openURL(EDIT_PROFILE, { scrollToAgentVerification: true }),
      [DeeplinkScreens.AgentProfileV3]: () => {
        const uri = agentProfileUrl(root.appState.locale)
        if (uri) openURL(MODAL_WEB_VIEW, { uri, pullToRefreshDisabled: true, isRemoveHeader: true })
      }
    },
    screens: { [EDIT_PROFILE]: {} }
  }
}
