/** Names of the checks in the rule sets. */
export const Condition = {
  Equals: 'equals',
  NotEquals: 'notEquals',
  Regex: 'regex',
  Emails: 'emails',
  IsGreaterThan: 'isGreaterThan',
  IsSmallerThan: 'isSmallerThan',
  MinLength: 'minLength',
  MaxLength: 'maxLength',
  HeadlineRegexCapital: 'headlineRegexCapital',
  HeadlineRegexPunctuation: 'headlineRegexPunctuation',
  MinPsf: 'minPsf',
  MaxPsf: 'maxPsf',
  IgnoreRestValidationIf: 'ignoreRestValidationIf',
  RasistWords: 'rasistWords',
  ValueInData: 'valueInData',
  AtLeastOnePhoto: 'atLeastOnePhoto',
  AtLeastThreePhoto: 'atLeastThreePhoto',
  MinPricePerSize: 'minPricePerSize',
  EqualsV2: 'equalsV2',
  AuctionIsOver: 'auctionIsOver',
  PostalCode: 'postalCode',
  PostalCodeRegex: 'postalCodeRegex'
} as const
export type Condition = (typeof Condition)[keyof typeof Condition]
