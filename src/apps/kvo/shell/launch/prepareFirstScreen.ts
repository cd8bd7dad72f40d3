import { fetchMessages } from '../../base/localization/messages'
import appStore from '../../stores/AppStore'
import { LoginStack, MainModals } from '../navigation/rootScreens'

/** Resolves once we know who is signed in, and the texts and the first screen have loaded. */
export async function prepareFirstScreen(): Promise<void> {
  await appStore.restored
  const FirstScreen = appStore.auth.isLoggedIn ? MainModals : LoginStack
  await Promise.all([fetchMessages(appStore.appState.locale), FirstScreen.load()])
}
