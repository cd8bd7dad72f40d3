import { useEffect, useState } from 'react'
import { isDeepEqual } from '../store/records'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import type { ValidationRules } from '../tables/FieldConfig'
import type { ValidationMapperName } from '../tables/names'
import {
  type FieldRules,
  getValidationResponse,
  mapValidationsApiDataWithConfig,
  type ValidationResponse,
  validateRules
} from './validation'

/** A field's rules. The object stays the same until a rule changes. */
export const useValidationRules = (validations?: ValidationRules, mapper?: ValidationMapperName): FieldRules =>
  useLcv3Selector(store => ({
    rules: mapValidationsApiDataWithConfig(store, validations, mapper),
    // The validator reads this flag, but `useLcv3Selector` ignores changed functions. Select the flag itself, so that
    // the field is validated again once the CEA number is verified.
    isVerified: Boolean(mapper) && store.listing.isValidAlternateCeaRegistrationNumber
  })).rules

export function useValidation(value: unknown, rules: FieldRules): ValidationResponse {
  const store = useLcv3Store()
  const [response, setResponse] = useState(getValidationResponse)
  useEffect(() => {
    let isNewest = true
    void validateRules(value, rules, store).then(next => {
      if (isNewest) setResponse(last => (isDeepEqual(last, next) ? last : next))
    })
    return () => {
      isNewest = false
    }
  }, [value, rules, store])
  return response
}
