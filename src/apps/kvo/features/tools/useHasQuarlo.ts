import { useQuarloAccess } from '@feature/quarlo/useQuarloAccess'
import { COUNTRY, Countries } from '../../base/constants/build'
import { QUARLO_SCREEN } from '../../base/constants/screenNames'
import { knownScreens } from '../../base/navigation/knownScreens'
import { useStore } from '../../stores/StoreProvider'

/** Whether this agent has Quarlo; not until that is certain. Its figures are Malaysia's. */
export function useHasQuarlo(): boolean {
  const { auth } = useStore()
  const isHere = COUNTRY === Countries.My && knownScreens.has(QUARLO_SCREEN)
  return useQuarloAccess(isHere ? String(auth.data?.user.agentId ?? '') : undefined) === true
}
