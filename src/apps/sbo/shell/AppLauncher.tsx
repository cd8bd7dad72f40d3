import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { Application } from '../base/services/Application'
import { ApolloInitiator } from './ApolloInitiator'
import { Dialogs } from './dialogs/Dialogs'

const DevDrawer = lazyComponent(async () => (await import('./dev-drawer/DevDrawer')).DevDrawer)

/** The app, with the dialogs above all screens. */
export const AppLauncher = () => (
  <>
    {Application.isInternal ? <DevDrawer /> : <ApolloInitiator />}
    <Dialogs />
  </>
)
