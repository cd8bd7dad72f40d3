import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'

export const Loader = (props: ActivityIndicatorProps) => <ActivityIndicator {...props} />
