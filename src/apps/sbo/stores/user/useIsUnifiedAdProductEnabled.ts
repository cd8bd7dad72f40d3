import { useUser } from './useUser'

export const useIsUnifiedAdProductEnabled = () => useUser().user?.featureToggle?.isUnifiedAdProductAppEnabled
