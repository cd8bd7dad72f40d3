import { useAtomValue, useSetAtom } from 'jotai'
import { RefreshControl, type RefreshControlProps } from 'react-native'
import { agentProfileResultAtom, loadActionAtom, refreshActionAtom, refreshResultAtom } from '../state/profileAtoms'

/** Refreshes the profile when the agent pulls it down. If the profile failed to load, loads it again. */
export function AgentProfileRefreshControl(props: Partial<RefreshControlProps>) {
  const hasFailed = useAtomValue(agentProfileResultAtom).status === 'failure'
  const refresh = useSetAtom(hasFailed ? loadActionAtom : refreshActionAtom)
  const isRefreshing = useAtomValue(refreshResultAtom)?.status === 'loading'
  return (
    <RefreshControl {...props} refreshing={isRefreshing} onRefresh={refresh} tintColor="#000000" colors={['#000000']} />
  )
}
