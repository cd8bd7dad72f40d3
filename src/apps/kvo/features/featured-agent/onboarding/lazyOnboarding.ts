import { lazyComponent } from '@vimble/foundation/lazyComponent'

export const Onboarding = lazyComponent(
  async () => (await import('./FeaturedAgentOnboardingScreen')).FeaturedAgentOnboardingScreen
)
