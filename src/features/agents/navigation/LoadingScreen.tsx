import { ResultLoadingIndicator } from '@core/result-screens/ResultLoadingIndicator'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ProfileHeader } from '../frame/ProfileHeader'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

/** Placeholder for a screen whose code is still loading. */
export const LoadingScreen = ({ children }: { children?: ReactNode }) => (
  <>
    <ProfileHeader title={useAgentsTranslation()('profile')} />
    <View style={{ flex: 1 }}>{children ?? <ResultLoadingIndicator />}</View>
  </>
)
