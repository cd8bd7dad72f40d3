import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useState } from 'react'
import { getValidationResponse, type ValidationResponse } from '../../rules/validation'
import type { Field } from '../useField'

/**
 * What the record's own validator says of the value, which may have to ask a service. It is asked again when the value
 * or `watched` changes; what it says of an older value is dropped.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is watched decides, too
  useEffect(() => {
    let isCurrent = true
    if (isOn && hasValidator) void ask(() => isCurrent)
    return () => {
      isCurrent = false
    }
  }, [ask, isOn, hasValidator, checked, watched])

  return isOn && answer?.value === checked ? answer : undefined
}
