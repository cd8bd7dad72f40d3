import { useAtomValue, useSetAtom } from 'jotai'
import { RefreshControl, type RefreshControlProps } from 'react-native'
import { agentProfileResultAtom, loadActionAtom, refreshActionAtom, refreshResultAtom } from '../state/profileAtoms'

/** Refreshes the profile when it is pulled down. If it couldn't be loaded, loads it from the start instead. */
export function AgentProfileRefreshControl(props: Partial<RefreshControlProps>) {
  const hasFailed = useAtomValue(agentProfileResultAtom).status === 'failure'
  const refresh = useSetAtom(hasFailed ? loadActionAtom : refreshActionAtom)
  const isRefreshing = useAtomValue(refreshResultAtom)?.status === 'loading'
  return (
    <RefreshControl {...props} refreshing={isRefreshing} onRefresh={refresh} tintColor="#000000" colors={['#000000']} />
  )
}
