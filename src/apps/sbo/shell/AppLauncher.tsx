import { ApolloInitiator } from './ApolloInitiator'
import { Dialogs } from './dialogs/Dialogs'

/** The flavour above its start: the dialogs lie over whatever is open. */
export const AppLauncher = () => (
  <>
    <ApolloInitiator />
    <Dialogs />
  </>
)
