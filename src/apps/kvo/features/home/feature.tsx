import { HOME } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { HomeScreen } from './HomeScreen'
import { hints } from './hints/hints'
import { en } from './texts/en'
import { th } from './texts/th'

type HomeTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends HomeTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [HOME]: undefined
  }
}

export const home: Feature = {
  texts: { en, th },
  tabs: {
    [HOME]: {
      component: HomeScreen,
      title: 'home.title',
      options: { tabBarIcon: () => <IconDorvelle name={IconDorvelle.icons.Home} style={{ fontSize: 24 }} /> }
    }
  },
  pageViews: { [HOME]: 'Home' },
  links: { screens: { [HOME]: {} } },
  hints
}
