import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { COUNTRY, Countries } from '../../base/constants/build'
import {
  ACCOUNT_SETTINGS,
  ACCOUNT_SETTINGS_MORE,
  CHANGE_LANGUAGE,
  EMAIL_AND_NEWSLETTER,
  MORE,
  SUMMIT_CLUB_REWARDS
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { mainHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { changeLanguageNavigationOptions } from '../../kit/header-options/mainModals'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { en } from './texts/en'
import { th } from './texts/th'

type MoreTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends MoreTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [MORE]: undefined
    [ACCOUNT_SETTINGS_MORE]: undefined
    [CHANGE_LANGUAGE]: undefined
    // The menu links to these screens if their features are part of the build.
    [ACCOUNT_SETTINGS]: undefined
    [EMAIL_AND_NEWSLETTER]: undefined
    [SUMMIT_CLUB_REWARDS]: undefined
  }
}

const MoreScreen = lazyComponent(async () => (await import('./MoreScreen')).MoreScreen)
const Account = lazyComponent(async () => (await import('./AccountSettingsMoreScreen')).AccountSettingsMoreScreen)
const ChangeLanguage = lazyComponent(async () => (await import('./ChangeLanguageScreen')).ChangeLanguageScreen)

export const more: Feature = {
  texts: { en, th },
  // Only Thailand has this tab. In other markets, "Tools" is the last tab, and the photo on the home screen opens the
  // same menu.
  ...(COUNTRY === Countries.Th && {
    tabs: {
      [MORE]: {
        component: MoreScreen,
        title: 'more.title',
        options: { tabBarIcon: () => <IconDorvelle name={IconDorvelle.icons.DotsMore} style={{ fontSize: 24 }} /> }
      }
    }
  }),
  mainScreens: {
    [ACCOUNT_SETTINGS_MORE]: {
      component: Account,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'more.account' }))
    }
  },
  modalScreens: { [CHANGE_LANGUAGE]: { component: ChangeLanguage, options: changeLanguageNavigationOptions } },
  pageViews: { [MORE]: 'More', [ACCOUNT_SETTINGS_MORE]: 'Account', [CHANGE_LANGUAGE]: 'Change Language' },
  links: { screens: { [MORE]: {} } }
}
