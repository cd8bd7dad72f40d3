import { useCallback, useMemo, useState } from 'react'
import { emptyStep2Data } from './Step2Data'

export function useStep2Hooks() {
  const [step2Data, setStep2Data] = useState(emptyStep2Data)
  const clearStep2State = useCallback(() => setStep2Data(emptyStep2Data), [])
  return useMemo(() => ({ step2Data, setStep2Data, clearStep2State }), [step2Data, clearStep2State])
}
