import { HOME } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { HomeScreen } from './HomeScreen'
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
  tabs: { [HOME]: { component: HomeScreen, title: 'home.title' } },
  pageViews: { [HOME]: 'Home' },
  links: { screens: { [HOME]: {} } }
}
