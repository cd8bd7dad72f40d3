import { fetchFeatureFlags } from '@core/feature-flags/featureFlagClient'

// Requests the flags while other scripts are still being evaluated. Start-up waits for them, and retries if this fails.
void fetchFeatureFlags().catch(() => undefined)
