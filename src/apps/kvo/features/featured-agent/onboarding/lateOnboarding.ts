import { late } from '@vimble/foundation/late'

export const Onboarding = late(
  async () => (await import('./FeaturedAgentOnboardingScreen')).FeaturedAgentOnboardingScreen
)
