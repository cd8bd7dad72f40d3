import { invokeAtom } from '@core/results/rootContainer'
import { useAppStateUtils } from '@platform/useAppStateUtils'
import { atom, useAtom, useAtomValue } from 'jotai'
import { useCallback, useEffect, useState } from 'react'
import { FetchQuarloAccessUseCase } from './FetchQuarloAccessUseCase'

/** The last answer, and whom it is about. */
const accessAtom = atom<{ agentId: string; canAccess: boolean } | undefined>(undefined)

/**
 * Whether the agent may use Quarlo; nothing until that is known, or for nobody. Asks again whenever they come back to
 * the app.
 */
export function useQuarloAccess(agentId: string | undefined): boolean | undefined {
  const invoke = useAtomValue(invokeAtom)
  const [access, setAccess] = useAtom(accessAtom)
  const [turn, setTurn] = useState(0)
  useAppStateUtils(useCallback(() => setTurn(last => last + 1), []))

  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn asks again
  useEffect(() => {
    if (!agentId) return
    const request = invoke(FetchQuarloAccessUseCase, agentId).subscribe(result => {
      if (result.status === 'success') setAccess({ agentId, canAccess: result.data })
    })
    return () => request.unsubscribe()
  }, [agentId, turn, invoke, setAccess])

  return access?.agentId === agentId ? access?.canAccess : undefined
}
