import type { NavigationProp, ParamListBase } from '@react-navigation/native'

/** Opens a screen of the flavour around the flow. Gives false where it has none of that name. */
export function openHostRoute(navigation: NavigationProp<ParamListBase>, name: string, params?: object): boolean {
  let around: NavigationProp<ParamListBase> | undefined = navigation
  while (around && !around.getState().routeNames.includes(name)) around = around.getParent()
  around?.navigate(name, params)
  return around !== undefined
}
