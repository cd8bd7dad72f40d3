import { answerField } from '../rules/answerField'
import { useValidation, useValidationRules } from '../rules/useValidation'
import type { FieldRules, ValidationResponse } from '../rules/validation'
import { ListingActions } from '../store/actions'
import { isDeepEqual, valueAt } from '../store/records'
import { ListenerFunctionEnum, useEventCallback } from '../store/useEventCallback'
import { useLcv3Store, useStoreValue } from '../store/useLcv3Store'
import type { FieldProps } from '../tables/FieldConfig'

export interface Field<T> {
  data: FieldProps['data']
  /** Null while the agent has not answered. */
  value: T | null
  change: (value: T | null) => void
  rules: FieldRules
  /** The value that the validation rules check. For an area, this is the number without its unit. */
  validatedValue: unknown
  validationError: ValidationResponse
}

const identity = (value: unknown) => value

/** Returns the value, validation rules and change handler of a field. */
export function useField<T>(data: FieldProps['data'], partOf: (value: T | null) => unknown = identity): Field<T> {
  const { field, onChangeFunction, validations, validationMapperFunction } = data
  const store = useLcv3Store()
  const value = (useStoreValue(field) ?? null) as T | null
  const validatedValue = partOf(value)
  const rules = useValidationRules(validations, validationMapperFunction)
  const validationError = useValidation(validatedValue, rules)
  const listener = useEventCallback(onChangeFunction, ListenerFunctionEnum.OnChangeListeners)

  function change(next: T | null) {
    if (isDeepEqual(valueAt(store, field) ?? null, next)) return
    answerField(store, field, next)
    if (store.listing.errors[field]) {
      store.listingDispatch({ type: ListingActions.RemoveFieldError, payload: { field } })
    }
    listener?.(store, field, next)
  }
  return { data, value, change, rules, validatedValue, validationError }
}
