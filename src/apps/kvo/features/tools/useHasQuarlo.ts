import { useQuarloAccess } from '@feature/quarlo/useQuarloAccess'
import { COUNTRY, Countries } from '../../base/constants/build'
import { QUARLO_SCREEN } from '../../base/constants/screenNames'
import { knownScreens } from '../../base/navigation/knownScreens'
import { useStore } from '../../stores/StoreProvider'

/**
 * Returns whether this agent has Quarlo (past property sales), which only covers Malaysia. False until that is known.
 */
export function useHasQuarlo(): boolean {
  const { auth } = useStore()
  const isAvailableHere = COUNTRY === Countries.My && knownScreens.has(QUARLO_SCREEN)
  return useQuarloAccess(isAvailableHere ? String(auth.data?.user.agentId ?? '') : undefined) === true
}
