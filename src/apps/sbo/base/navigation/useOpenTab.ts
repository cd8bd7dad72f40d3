import { CommonActions, useNavigation } from '@react-navigation/native'

/** Opens another tab, from which Back leads to this one. From tabs that the agent opens, it leads to the first. */
export function useOpenTab() {
  const tabs = useNavigation().getParent()
  return (name: string, params?: object) => {
    const here = tabs?.getState().routes[tabs.getState().index]
    tabs?.dispatch(CommonActions.navigate(name, params))
    tabs?.dispatch(state => {
      const [first, ...others] = state.history ?? []
      return CommonActions.reset({ ...state, history: [first, { type: 'route', key: here?.key }, ...others] })
    })
  }
}
