import { NET_INFO } from '../../base/constants/screenNames'
import { addTexts } from '../../base/localization/messages'
import { netInfo as en } from '../../base/texts/en/netInfo'
import { netInfo as th } from '../../base/texts/th/netInfo'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [NET_INFO]: { onTryAgain?: () => void } | undefined
  }
}

// Add these texts here, because the screen may open before the texts for signed-in agents have loaded.
addTexts({ en, th })
