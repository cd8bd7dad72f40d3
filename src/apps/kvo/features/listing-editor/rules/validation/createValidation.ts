import type { ValidationRule } from '../RuleSet'
import { Condition } from './Condition'
import { ShouldNotBeLesserThanValidation } from './ShouldNotBeLesserThanValidation'
import { ShouldNotBeLessThanMinLengthValidation } from './ShouldNotBeLessThanMinLengthValidation'
import type { Validation } from './Validation'

const classes: Partial<Record<string, new (rule: ValidationRule, tag: string) => Validation>> = {
  [Condition.IsSmallerThan]: ShouldNotBeLesserThanValidation,
  [Condition.MinLength]: ShouldNotBeLessThanMinLengthValidation
}

/** Nothing when there is no such rule, or no such condition. */
export function createValidation(rule: ValidationRule | undefined, tag: string): Validation | undefined {
  const Found = rule && classes[rule.is ?? rule.should ?? '']
  return Found && new Found(rule, tag)
}
