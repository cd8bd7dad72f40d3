import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import { getValidationResponse, type ValidationResponse } from '../../rules/validation'
import type { Field } from '../useField'

/**
 * Runs the field's `customApiValidator`, which may send a request, and returns its result. Runs it again when the value
 * or `watched` changes, and ignores results for older values.
 */
export function useApiValidation(
  { rules, validatedValue }: Pick<Field<unknown>, 'rules' | 'validatedValue'>,
  { isOn = true, watched }: { isOn?: boolean; watched?: unknown } = {}
): ValidationResponse | undefined {
  const [result, setResult] = useState<ValidationResponse>()
  const hasValidator = rules.customApiValidator !== undefined

  const validate = useEffectEvent(async (isCurrent: () => boolean) => {
    const outcome = await rules.customApiValidator?.callbackFn(validatedValue)
    if (!outcome || !isCurrent()) return
    const { hasError, message } = outcome
    setResult(
      getValidationResponse(hasError, hasError ? 'customApiValidator' : '', validatedValue, message.en, message.th)
    )
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: `watched` triggers a new check, too
  useEffect(() => {
    let isCurrent = true
    if (isOn && hasValidator) void validate(() => isCurrent)
    return () => {
      isCurrent = false
    }
  }, [validate, isOn, hasValidator, validatedValue, watched])

  return isOn && result?.value === validatedValue ? result : undefined
}
