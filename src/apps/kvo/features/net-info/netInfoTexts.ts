import { NET_INFO } from '../../base/constants/screenNames'
import { addTexts } from '../../base/localization/messages'
import { en } from './texts/en'
import { th } from './texts/th'

type NetInfoTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends NetInfoTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [NET_INFO]: { onTryAgain?: () => void } | undefined
  }
}

addTexts({ en, th })
