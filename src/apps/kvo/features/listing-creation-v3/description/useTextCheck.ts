import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import type { FieldRules, ValidationResponse } from '../rules/validation'
import { useLcv3Store } from '../store/useLcv3Store'
import { validateText } from './validateText'

/** Checks a text with `validateText` while `isOn`. Results for an older text are ignored. */
export function useTextCheck(value: string | null, rules: FieldRules, isOn: boolean): ValidationResponse | undefined {
  const store = useLcv3Store()
  const [result, setResult] = useState<{ value: string | null; response: ValidationResponse }>()
  const check = useEffectEvent(async (isCurrent: () => boolean) => {
    const response = await validateText(value, rules, store)
    if (isCurrent()) setResult({ value, response })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed text has to be checked again
  useEffect(() => {
    if (!isOn) return
    let isCurrent = true
    void check(() => isCurrent)
    return () => {
      isCurrent = false
    }
  }, [isOn, value, check])
  return result?.value === value ? result.response : undefined
}
