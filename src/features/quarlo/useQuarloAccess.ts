import { invokeAtom } from '@core/results/rootContainer'
import { useAppStateUtils } from '@platform/useAppStateUtils'
import { atom, useAtom, useAtomValue } from 'jotai'
import { useCallback, useEffect, useState } from 'react'
import { FetchQuarloAccessUseCase } from './FetchQuarloAccessUseCase'

/** The last response: whether the agent with this ID can use Quarlo. */
const accessAtom = atom<{ agentId: string; canAccess: boolean } | undefined>(undefined)

/**
 * Returns whether the agent may use Quarlo (prices of homes sold in Malaysia). Undefined until that is known, and
 * without an agent. Checks again whenever the agent returns to the app.
 */
export function useQuarloAccess(agentId: string | undefined): boolean | undefined {
  const invoke = useAtomValue(invokeAtom)
  const [access, setAccess] = useAtom(accessAtom)
  const [returnCount, setReturnCount] = useState(0)
  useAppStateUtils(useCallback(() => setReturnCount(last => last + 1), []))

  // biome-ignore lint/correctness/useExhaustiveDependencies: each return to the app checks again
  useEffect(() => {
    if (!agentId) return
    const request = invoke(FetchQuarloAccessUseCase, agentId).subscribe(result => {
      if (result.status === 'success') setAccess({ agentId, canAccess: result.data })
    })
    return () => request.unsubscribe()
  }, [agentId, returnCount, invoke, setAccess])

  return access?.agentId === agentId ? access?.canAccess : undefined
}
