import { longestTexts } from '../form/limits'
import * as english from '../texts/en/fields'
import { rules } from '../texts/en/rules'
import * as thai from '../texts/th/fields'
import { rules as thaiRules } from '../texts/th/rules'
import type { ValidationRule } from './RuleSet'
import { Condition } from './validation/Condition'

type MessageId = keyof typeof english.messages

const saying = (id: MessageId, type?: 'price') => ({
  onAction: { errorMessage: { en: english.messages[id], th: thai.messages[id], type } }
})

const floorAreaPrice = (template: string) => template.replace('{minSize}', '{1}')

const everywhere: Record<string, ValidationRule> = {
  required: { should: Condition.MinLength, value: 1, ...saying('required') },
  option: { should: Condition.ValueInData, ...saying('option') },
  whole_number: { should: Condition.Regex, value: '^\\d+$', ...saying('whole_number') },
  year: { should: Condition.Regex, value: '^\\d{4}$', ...saying('year') },
  postal_code_known: { should: Condition.PostalCode, ...saying('postal_code_unknown') },
  phone: { should: Condition.Regex, value: '^\\+?\\d[\\d ]*$', ...saying('phone') },
  email: { should: Condition.Emails, ...saying('email') },
  auction_over: { should: Condition.AuctionIsOver, ...saying('auction_over') },

  price_min: { should: Condition.IsSmallerThan, value: 100, ...saying('minimum', 'price') },
  floor_area_price: {
    should: Condition.MinPricePerSize,
    onAction: {
      errorMessage: {
        en: floorAreaPrice(rules.floor_size_exceed_error),
        th: floorAreaPrice(thaiRules.floor_size_exceed_error)
      }
    }
  },
  enough_for_business: { is: Condition.IgnoreRestValidationIf, field: '$.property.typeGroup', value: 'C' },
  enough_without_land: { is: Condition.IgnoreRestValidationIf, field: '$.sizes.landArea.0.value' },

  headline_length: { should: Condition.MaxLength, value: longestTexts.headline, ...saying('maximum_length') },
  description_length: { should: Condition.MaxLength, value: longestTexts.description, ...saying('maximum_length') },
  punctuation: { should: Condition.HeadlineRegexPunctuation, value: '[!?.,]{2}', ...saying('punctuation') },
  offensive: { should: Condition.RasistWords, value: 'title', ...saying('offensive') },
  offensive_description: { should: Condition.RasistWords, value: 'description', ...saying('offensive') }
}

const plusCode = '^[23456789CFGHJMPQRVWX]{4,8}\\+[23456789CFGHJMPQRVWX]{2,}( .+)?$'

const floorAreaMin = (value: number): ValidationRule => ({
  should: Condition.IsSmallerThan,
  value,
  ...saying('minimum')
})

const outsideSingapore = {
  postal_code: { should: Condition.PostalCodeRegex, value: '^\\d{5}$', ...saying('postal_code_digits_5') },
  plus_code: { should: Condition.Regex, value: plusCode, ...saying('plus_code') }
}

/** Checks by market. Fields may name checks that a market doesn't have, and then go without them. */
export const checksOf = {
  sg: {
    ...everywhere,
    floor_area_min: floorAreaMin(50),
    postal_code: { should: Condition.PostalCodeRegex, value: '^\\d{6}$', ...saying('postal_code_digits') }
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
