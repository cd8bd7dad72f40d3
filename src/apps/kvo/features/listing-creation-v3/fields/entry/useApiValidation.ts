import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useState } from 'react'
import { getValidationResponse, type ValidationResponse } from '../../rules/validation'
import type { Field } from '../useField'

/**
 * Result of the field's `customApiValidator`, which may send a request. Runs again when the value or `watched` changes,
 * and ignores results for older values.
 */
export function useApiValidation(
  { rules, checked }: Pick<Field<unknown>, 'rules' | 'checked'>,
  { isOn = true, watched }: { isOn?: boolean; watched?: unknown } = {}
): ValidationResponse | undefined {
  const [answer, setAnswer] = useState<ValidationResponse>()
  const hasValidator = rules.customApiValidator !== undefined

  const ask = useEffectEvent(async (isCurrent: () => boolean) => {
    const said = await rules.customApiValidator?.callbackFn(checked)
    if (!said || !isCurrent()) return
    const { hasError, message } = said
    setAnswer(getValidationResponse(hasError, hasError ? 'customApiValidator' : '', checked, message.en, message.th))
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: `watched` triggers a new check, too
  useEffect(() => {
    let isCurrent = true
    if (isOn && hasValidator) void ask(() => isCurrent)
    return () => {
      isCurrent = false
    }
  }, [ask, isOn, hasValidator, checked, watched])

  return isOn && answer?.value === checked ? answer : undefined
}
