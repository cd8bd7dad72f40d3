import { late } from '@vimble/foundation/late'
import { GENERIC_INFO_CONTENT, LEADS_INFO } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { genericInfoNavigationOption, leadsDetailInfoNavigationOption } from '../../kit/header-options/mainModals'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [GENERIC_INFO_CONTENT]: { headerTitle?: string; content: string }
    [LEADS_INFO]: {
      headerTitle?: string
      contentTitle?: string
      content: string
      /** Text of the link to the help on leads. */
      learnMoreUrl?: string
    }
  }
}

const Generic = late(async () => (await import('./GenericInfoContentScreen')).GenericInfoContentScreen)
const Info = late(async () => (await import('./InfoScreen')).InfoScreen)

/** Screens with explanations. */
export const information: Feature = {
  modalScreens: {
    [GENERIC_INFO_CONTENT]: { component: Generic, options: genericInfoNavigationOption },
    [LEADS_INFO]: { component: Info, options: leadsDetailInfoNavigationOption }
  }
}
