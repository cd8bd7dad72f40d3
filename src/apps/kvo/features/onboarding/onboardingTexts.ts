import { addTexts } from '../../base/localization/messages'
import { en } from './texts/en'
import { th } from './texts/th'

type OnboardingTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends OnboardingTexts {}
}

// Add these texts here, because the onboarding opens before the texts for signed-in agents have loaded.
addTexts({ en, th })
