import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { PACK_UPGRADE } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { slideUpHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import type { GlyphName } from '../../kit/icons/IconDorvelle'
import { en } from './texts/en'
import { th } from './texts/th'

type ManagerTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends ManagerTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `benefits`: what the agent would get with a larger subscription package. */
    [PACK_UPGRADE]: { benefits: { icon: GlyphName; text: string }[] }
  }
}

const PackUpgrade = lazyComponent(async () => (await import('./PackUpgradeScreen')).PackUpgradeScreen)

export const accountManager: Feature = {
  texts: { en, th },
  modalScreens: {
    [PACK_UPGRADE]: {
      component: PackUpgrade,
      options: ({ formatMessage }) => slideUpHeaderOptions(formatMessage({ id: 'pack_upgrade.title' }))
    }
  },
  pageViews: { [PACK_UPGRADE]: 'Package Upgrade' }
}
