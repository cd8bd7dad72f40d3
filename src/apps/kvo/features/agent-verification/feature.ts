import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { VERIFIED_AGENT } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { en } from './texts/en'
import { th } from './texts/th'

type VerificationTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends VerificationTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [VERIFIED_AGENT]: undefined
  }
}

const component = lazyComponent(async () => (await import('./flow/VerifiedAgentStack')).VerifiedAgentStack)

/** Verification of an agent's identity and licence. */
export const agentVerification: Feature = {
  texts: { en, th },
  modalScreens: {
    [VERIFIED_AGENT]: {
      component,
      title: 'agent_verification.title',
      options: () => ({ animation: 'slide_from_bottom' })
    }
  },
  pageViews: { [VERIFIED_AGENT]: 'Verified Agent' }
}
