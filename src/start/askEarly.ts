import { fetchFeatureFlags } from '@core/feature-flags/featureFlagClient'

// The answer travels while the other scripts are evaluated. Start-up waits for it, and tries again if this fails.
void fetchFeatureFlags().catch(() => undefined)
