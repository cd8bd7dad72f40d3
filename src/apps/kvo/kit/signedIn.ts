import { addTexts } from '../base/localization/messages'
import { en } from '../base/texts/signedIn/en'
import { th } from '../base/texts/signedIn/th'
import { addStores } from '../stores/AppStore'
import { lateStores } from '../stores/lateStores'
import { lateScreens } from './navigation/createScreenStack'
import { WaitingScreen } from './navigation/WaitingScreen'
import { addLooks } from './theme/createTheme'
import { signedInSections } from './theme/signedInSections'

// The texts, looks and stores that the kit has for signed-in agents only. Tests of such components import this, too.
addTexts({ en, th })
addLooks(signedInSections)
addStores(lateStores)
lateScreens.Waiting = WaitingScreen
