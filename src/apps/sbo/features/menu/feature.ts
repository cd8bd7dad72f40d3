/*
 * Bundles the side menu's texts, rows and settings screen into one Feature object, and extends the
 * shared Texts and Routes interfaces by declaration merging.
 */
import type { Feature } from '../../kit/Feature'
import { Legal } from './Legal'
import { ProfileDrawerItem } from './ProfileDrawerItem'
import { Settings } from './Settings'
import { SettingsScreen } from './SettingsScreen'
import { texts } from './texts'
import { UserGuide } from './UserGuide'

type MenuTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends MenuTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /**
     * Undefined means that this screen takes no parameters.
     */
    Settings: undefined
  }
}

/** Rows of the side menu that belong to no other feature. */
export const menu: Feature = {
  texts,
  menuRows: { profile: ProfileDrawerItem, legal: Legal, settings: Settings, userGuide: UserGuide },
  drawerScreens: { Settings: { component: SettingsScreen } }
}
