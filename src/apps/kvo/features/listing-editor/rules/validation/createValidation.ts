import type { ValidationRule } from '../RuleSet'
import { AuctionIsOverValidation } from './AuctionIsOverValidation'
import { Condition } from './Condition'
import {
  EqualsV2Validation,
  EqualsValidation,
  IgnoreRestValidationIfValidation,
  NotEqualsValidation,
  ValueInDataValidation
} from './comparisons'
import { ShouldNotBeGreaterThanValidation, ShouldNotBeLesserThanValidation } from './limits'
import { PhotoValidation } from './PhotoValidation'
import { PostalCodeValidation } from './PostalCodeValidation'
import { MaxPsfValidation, MinPricePerSizeValidation, MinPsfValidation } from './prices'
import { RasistWordsValidation } from './RasistWordsValidation'
import {
  EmailsValidation,
  HeadlineCapitalRegex,
  HeadlinePunctuationRegex,
  PostalCodeRegexValidation,
  RegexValidation,
  ShouldNotBeGreaterThanMaxLengthValidation,
  ShouldNotBeLessThanMinLengthValidation
} from './texts'
import type { Validation } from './Validation'

const classes: Record<Condition, new (rule: ValidationRule, tag: string) => Validation> = {
  [Condition.Equals]: EqualsValidation,
  [Condition.NotEquals]: NotEqualsValidation,
  [Condition.Regex]: RegexValidation,
  [Condition.Emails]: EmailsValidation,
  [Condition.IsGreaterThan]: ShouldNotBeGreaterThanValidation,
  [Condition.IsSmallerThan]: ShouldNotBeLesserThanValidation,
  [Condition.MinLength]: ShouldNotBeLessThanMinLengthValidation,
  [Condition.MaxLength]: ShouldNotBeGreaterThanMaxLengthValidation,
  [Condition.HeadlineRegexCapital]: HeadlineCapitalRegex,
  [Condition.HeadlineRegexPunctuation]: HeadlinePunctuationRegex,
  [Condition.MinPsf]: MinPsfValidation,
  [Condition.MaxPsf]: MaxPsfValidation,
  [Condition.IgnoreRestValidationIf]: IgnoreRestValidationIfValidation,
  [Condition.RasistWords]: RasistWordsValidation,
  [Condition.ValueInData]: ValueInDataValidation,
  [Condition.AtLeastOnePhoto]: PhotoValidation,
  [Condition.AtLeastThreePhoto]: PhotoValidation,
  [Condition.MinPricePerSize]: MinPricePerSizeValidation,
  [Condition.EqualsV2]: EqualsV2Validation,
  [Condition.AuctionIsOver]: AuctionIsOverValidation,
  [Condition.PostalCode]: PostalCodeValidation,
  [Condition.PostalCodeRegex]: PostalCodeRegexValidation
}

/** Creates the validation for a rule. Returns undefined if there is no rule, or if its condition is unknown. */
export function createValidation(rule: ValidationRule | undefined, tag: string): Validation | undefined {
  const condition = rule?.is ?? rule?.should ?? ''
  return rule && Object.hasOwn(classes, condition) ? new classes[condition as Condition](rule, tag) : undefined
}
