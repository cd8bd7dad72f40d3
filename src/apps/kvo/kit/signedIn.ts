import { addTexts } from '../base/localization/messages'
import { en } from '../base/texts/signedIn/en'
import { th } from '../base/texts/signedIn/th'
import { addStores } from '../stores/AppStore'
import { lazyStores } from '../stores/lazyStores'
import { screenPlaceholders } from './navigation/createScreenStack'
import { LoadingScreen } from './navigation/LoadingScreen'
import { addThemeSections } from './theme/createTheme'
import { signedInSections } from './theme/signedInSections'

// Registers the texts, styles and stores of shared components for signed-in agents. Tests of components that need them
// import this file, too.
addTexts({ en, th })
addThemeSections(signedInSections)
addStores(lazyStores)
screenPlaceholders.Loading = LoadingScreen
