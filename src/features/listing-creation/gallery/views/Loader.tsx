import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'

/** The platform's own spinner. */
export const Loader = (props: ActivityIndicatorProps) => <ActivityIndicator {...props} />
