import { applyStep } from '@service/listings/applyStep'
import { SupportedLocales } from '../../../base/constants/build'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ValidationRules } from '../tables/FieldConfig'
import { getValidationResponse, type ValidationResponse } from './response'

/** The rules that `validateRules` checks. The fields check all other rules themselves. */
const ValidationFunctionEnum = {
  Type: 'type',
  Required: 'required',
  Regex: 'regex',
  Min: 'min',
  Max: 'max',
  Values: 'values',
  Custom: 'custom'
} as const
type CheckedRule = (typeof ValidationFunctionEnum)[keyof typeof ValidationFunctionEnum]

type Check<R extends CheckedRule> = (
  value: unknown,
  parameter: NonNullable<ValidationRules[R]>,
  store: Lcv3Store
) => Promise<ValidationResponse>

const resultOf = async (isMet: boolean, rule: CheckedRule, parameter: unknown) =>
  isMet ? getValidationResponse() : getValidationResponse(true, rule, parameter)

const hasValue = (value: unknown) => value !== null && value !== undefined && value !== ''

const sizeOf = (value: unknown) => (typeof value === 'string' ? value.length : (value as number))

const runtimeTypes: Readonly<Record<string, string>> = { integer: 'number', numeric: 'number', array: 'object' }

export const ValidationFunctions: { readonly [R in CheckedRule]: Check<R> } = {
  type(value, kind) {
    const expected = runtimeTypes[kind] ?? kind
    return resultOf(value !== null && typeof value === expected, 'type', expected)
  },
  required: (value, isRequired) =>
    resultOf(!isRequired || (Array.isArray(value) ? value.length > 0 : hasValue(value)), 'required', isRequired),
  regex: (value, pattern) => resultOf(new RegExp(pattern).test(String(value)), 'regex', pattern),
  min: (value, bound) => resultOf(sizeOf(value) >= bound, 'min', bound),
  max: (value, bound) => resultOf(sizeOf(value) <= bound, 'max', bound),
  values: (value, list) => resultOf(!Array.isArray(list) || list.includes(value), 'values', list),

  async custom(value, rules, { globals: { locale } }) {
    if (typeof value !== 'string' && typeof value !== 'number') return getValidationResponse()
    const broken = rules.find(({ steps = [] }) => steps.reduce(applyStep, [String(value)]).length > 0)
    if (!broken) return getValidationResponse()
    const texts = locale === SupportedLocales.Th ? ['', broken.errorMessage] : [broken.errorMessage]
    return getValidationResponse(true, 'custom', '', ...texts)
  }
}
