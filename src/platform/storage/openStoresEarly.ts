import { prepareProtectedStores } from './protectedStore'

// Opens the stores while other scripts load. Start-up waits for them, and retries if this fails.
void prepareProtectedStores().catch(() => undefined)
