import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useState } from 'react'
import type { FieldRules, ValidationResponse } from '../rules/validation'
import { useLcv3Store } from '../store/useLcv3Store'
import { validateText } from './validateText'

/** What `validateText` says of a text, which it is asked about while `isOn`. Answers for an older text are dropped. */
export function useTextCheck(value: string | null, rules: FieldRules, isOn: boolean): ValidationResponse | undefined {
  const store = useLcv3Store()
  const [answer, setAnswer] = useState<{ value: string | null; response: ValidationResponse }>()
  const check = useEffectEvent(async (isCurrent: () => boolean) => {
    const response = await validateText(value, rules, store)
    if (isCurrent()) setAnswer({ value, response })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text is another question
  useEffect(() => {
    if (!isOn) return
    let isCurrent = true
    void check(() => isCurrent)
    return () => {
      isCurrent = false
    }
  }, [isOn, value, check])
  return answer?.value === value ? answer.response : undefined
}
