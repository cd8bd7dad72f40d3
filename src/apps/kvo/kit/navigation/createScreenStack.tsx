import type { ParamListBase, RouteProp } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackNavigationProp
} from '@react-navigation/native-stack'
import { closing } from '@vimble/front/closing'
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { type FormatMessage, useLocalize } from '../../base/contexts/useLocalize'
import type { RouteName } from '../../base/navigation/Routes'
import { useTheme } from '../theme'
import type { Theme } from '../theme/createTheme'

/** What the options of a screen may depend on. */
export interface ScreenContext {
  // Each screen knows its own parameters.
  // biome-ignore lint/suspicious/noExplicitAny: as above
  route: RouteProp<Record<string, any>>
  navigation: NativeStackNavigationProp<ParamListBase>
  theme: Theme
  formatMessage: FormatMessage
}

interface ScreenEntry {
  // biome-ignore lint/suspicious/noExplicitAny: screens take the properties that the navigator gives
  component: ComponentType<any>
  options?: (context: ScreenContext) => NativeStackNavigationOptions
  /** Is there once: whoever goes there again finds it as it was left. */
  isSingle?: boolean
}

export type Screens = { [N in RouteName]?: ScreenEntry }

interface ScreenStackProps {
  initialRouteName?: RouteName
  /** What the first screen gets. */
  initialParams?: object
}

/** A stack of the screens of a table, which may grow. They have no header, unless their options give them one. */
export function createScreenStack(screens: Screens | (() => Screens)) {
  const Stack = createNativeStackNavigator()

  // biome-ignore lint/correctness/noComponentHookFactories: called once, when a module loads
  return observer(function ScreenStack({ initialRouteName, initialParams }: ScreenStackProps) {
    const { formatMessage } = useLocalize()
    const theme = useTheme()
    return (
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={{ headerShown: false }}
        screenListeners={{ beforeRemove: closing.begin }}
      >
        {Object.entries(typeof screens === 'function' ? screens() : screens).map(
          ([name, { component, options, isSingle }]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={component}
              getId={isSingle ? () => name : undefined}
              initialParams={name === initialRouteName ? initialParams : undefined}
              options={options && (screen => options({ ...screen, theme, formatMessage }))}
            />
          )
        )}
      </Stack.Navigator>
    )
  })
}
