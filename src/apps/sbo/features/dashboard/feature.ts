import type { ReferenceEntry } from '../../base/codes/ReferenceEntry'
import type { Feature } from '../../kit/Feature'
import { DashboardNavigator } from './DashboardNavigator'
import { texts } from './texts'
import { useDashboardBarItem } from './useDashboardBarItem'

type DashboardTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends DashboardTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    DashboardNavigator: undefined
    Dashboard: undefined
    AnnouncementList: { title: string; announcementTypes: ReferenceEntry[] }
    AnnouncementDetails: { id: string }
  }
}

/** The dashboard tab, which is open when the app starts. */
export const dashboard: Feature = {
  texts,
  tabs: {
    DashboardNavigator: {
      component: DashboardNavigator,
      screens: ['Dashboard', 'AnnouncementList', 'AnnouncementDetails'],
      label: 'dashboard',
      testId: 'dashboard-tab',
      useBarItem: useDashboardBarItem
    }
  },
  links: { Dashboard: 'dashboard' }
}
