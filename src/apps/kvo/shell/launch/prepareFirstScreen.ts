import { fetchMessages } from '../../base/localization/messages'
import appStore from '../../stores/AppStore'
import { LoginStack, MainModals } from '../navigation/rootScreens'

/** Completes when there is something to show: who is signed in is known, and the texts and the first screen are there. */
export async function prepareFirstScreen(): Promise<void> {
  await appStore.restored
  const FirstScreen = appStore.auth.isLoggedIn ? MainModals : LoginStack
  await Promise.all([fetchMessages(appStore.appState.locale), FirstScreen.load()])
}
