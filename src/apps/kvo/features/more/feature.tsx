import { late } from '@vimble/foundation/late'
import { MORE } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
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
  }
}

const MoreScreen = late(async () => (await import('./MoreScreen')).MoreScreen)

export const more: Feature = {
  texts: { en, th },
  tabs: {
    [MORE]: {
      component: MoreScreen,
      title: 'more.title',
      options: { tabBarIcon: () => <IconDorvelle name={IconDorvelle.icons.DotsMore} style={{ fontSize: 24 }} /> }
    }
  },
  pageViews: { [MORE]: 'More' },
  links: { screens: { [MORE]: {} } }
}
