import { longestTexts } from '../form/limits'
import * as english from '../texts/en/fields'
import { rules } from '../texts/en/rules'
import * as thai from '../texts/th/fields'
import { rules as thaiRules } from '../texts/th/rules'
import type { ValidationRule } from './RuleSet'
import { Condition } from './validation/Condition'

type MessageId = keyof typeof english.messages

const withMessage = (id: MessageId, type?: 'price') => ({
  onAction: { errorMessage: { en: english.messages[id], th: thai.messages[id], type } }
})

const floorAreaPrice = (template: string) => template.replace('{minSize}', '{1}')

const everywhere: Record<string, ValidationRule> = {
  required: { should: Condition.MinLength, value: 1, ...withMessage('required') },
  option: { should: Condition.ValueInData, ...withMessage('option') },
  whole_number: { should: Condition.Regex, value: '^\\d+$', ...withMessage('whole_number') },
  year: { should: Condition.Regex, value: '^\\d{4}$', ...withMessage('year') },
  postal_code_known: { should: Condition.PostalCode, ...withMessage('postal_code_unknown') },
  phone: { should: Condition.Regex, value: '^\\+?\\d[\\d ]*$', ...withMessage('phone') },
  email: { should: Condition.Emails, ...withMessage('email') },
  auction_over: { should: Condition.AuctionIsOver, ...withMessage('auction_over') },

  price_min: { should: Condition.IsSmallerThan, value: 100, ...withMessage('minimum', 'price') },
  floor_area_price: {
    should: Condition.MinPricePerSize,
    onAction: {
      errorMessage: {
        en: floorAreaPrice(rules.floor_size_exceed_error),
        th: floorAreaPrice(thaiRules.floor_size_exceed_error)
      }
    }
  },
  optional_for_commercial: { is: Condition.IgnoreRestValidationIf, field: '$.property.typeGroup', value: 'C' },
  optional_without_land: { is: Condition.IgnoreRestValidationIf, field: '$.sizes.landArea.0.value' },

  headline_length: { should: Condition.MaxLength, value: longestTexts.headline, ...withMessage('maximum_length') },
  description_length: {
    should: Condition.MaxLength,
    value: longestTexts.description,
    ...withMessage('maximum_length')
  },
  punctuation: { should: Condition.HeadlineRegexPunctuation, value: '[!?.,]{2}', ...withMessage('punctuation') },
  offensive: { should: Condition.RasistWords, value: 'title', ...withMessage('offensive') },
  offensive_description: { should: Condition.RasistWords, value: 'description', ...withMessage('offensive') }
}

const plusCode = '^[23456789CFGHJMPQRVWX]{4,8}\\+[23456789CFGHJMPQRVWX]{2,}( .+)?$'

const floorAreaMin = (value: number): ValidationRule => ({
  should: Condition.IsSmallerThan,
  value,
  ...withMessage('minimum')
})

const outsideSingapore = {
  postal_code: { should: Condition.PostalCodeRegex, value: '^\\d{5}$', ...withMessage('postal_code_digits_5') },
  plus_code: { should: Condition.Regex, value: plusCode, ...withMessage('plus_code') }
}

/** The checks of each market, by name. If a field names a check that its market doesn't have, the check is skipped. */
export const checksOf = {
  sg: {
    ...everywhere,
    floor_area_min: floorAreaMin(50),
    postal_code: { should: Condition.PostalCodeRegex, value: '^\\d{6}$', ...withMessage('postal_code_digits') }
  },
  my: {
    ...everywhere,
    ...outsideSingapore,
    floor_area_min: floorAreaMin(20)
  },
  th: {
    ...everywhere,
    ...outsideSingapore,
    floor_area_min: floorAreaMin(1)
  }
}
