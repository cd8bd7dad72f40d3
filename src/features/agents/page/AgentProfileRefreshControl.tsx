import { useAtomValue, useSetAtom } from 'jotai'
import { RefreshControl, type RefreshControlProps } from 'react-native'
import { refreshActionAtom, refreshResultAtom } from '../state/profileAtoms'

/** Pulling the profile down fetches it anew. */
export function AgentProfileRefreshControl(props: Partial<RefreshControlProps>) {
  const refresh = useSetAtom(refreshActionAtom)
  const isRefreshing = useAtomValue(refreshResultAtom)?.status === 'loading'
  return (
    <RefreshControl {...props} refreshing={isRefreshing} onRefresh={refresh} tintColor="#000000" colors={['#000000']} />
  )
}
