import { injectViewId } from '@platform/react/injectViewId'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { ActivityIndicator, type ActivityIndicatorProps, Platform } from 'react-native'
import { useTheme } from './theme'

export const LoaderType = { Default: 'DEFFAUL', Native: 'NATIVE' } as const
export type LoaderType = (typeof LoaderType)[keyof typeof LoaderType]

interface LoaderProps extends ActivityIndicatorProps {
  id?: string
  /** Has no effect: both types look the same. */
  type?: LoaderType
}

function BaseLoader({ id, type = LoaderType.Default, ...rest }: LoaderProps) {
  const { loader } = useTheme()
  // Undefined keeps the default colour of iOS.
  const color = Platform.OS === 'ios' ? undefined : loader.androidColor
  return <ActivityIndicator {...injectViewId(id)} accessibilityLabel={a11yLabel('loading')} color={color} {...rest} />
}

export const Loader = Object.assign(BaseLoader, { displayName: 'Loader', types: LoaderType })
