import { addTexts } from '../../base/localization/messages'
import { en } from './texts/en'
import { th } from './texts/th'

type LoginTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends LoginTexts {}
}

addTexts({ en, th })
