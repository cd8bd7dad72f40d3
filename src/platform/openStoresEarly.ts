import { prepareProtectedStores } from './protectedStore'

// They open while the other scripts are loaded. Start-up waits for them, and tries again if this fails.
void prepareProtectedStores().catch(() => undefined)
