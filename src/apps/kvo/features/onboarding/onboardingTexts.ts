import { addTexts } from '../../base/localization/messages'
import { en } from './texts/en'
import { th } from './texts/th'

type OnboardingTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends OnboardingTexts {}
}

// The slides come before the texts of signed-in agents do.
addTexts({ en, th })
