import type { LayoutChangeEvent } from 'react-native'
import { AppActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ScrollTarget } from '../store/states'

/** Notes where a field lies, so that the flow can scroll to it. */
export const handleLayout = (store: Lcv3Store, field: ScrollTarget, { nativeEvent }: LayoutChangeEvent): void =>
  store.appDispatch({ type: AppActions.UpdateFieldPosition, payload: { field, layout: nativeEvent.layout } })
