import { SerializerType } from '../record/SerializerType'
import { FieldTypes } from './FieldTypes'
import type { RuleSet } from './RuleSet'
import { Condition } from './validation/Condition'

/** The first fields of each step; the rule sets of the markets grow from them. */
export const smallRules = (texts: { headline: string; price: string; bathrooms: string }): RuleSet => ({
  fieldsMap: {
    headline: {
      name: 'headline',
      type: FieldTypes.Text,
      label: texts.headline,
      serializer: { name: SerializerType.FieldSerializerType, field: '$.localizedHeadline' }
    },
    price: {
      name: 'price',
      type: FieldTypes.NumberTextField,
      label: texts.price,
      serializer: { name: SerializerType.FieldNumericSerializerType, field: '$.price.value' },
      validations: ['price_min']
    },
    bathrooms: {
      name: 'bathrooms',
      type: FieldTypes.NumberTextField,
      label: texts.bathrooms,
      serializer: { name: SerializerType.FieldNumericSerializerType, field: '$.sizes.bathrooms.value' }
    }
  },
  validationMap: {
    price_min: {
      should: Condition.IsSmallerThan,
      value: 100,
      onAction: { errorMessage: { en: '{0} must be at least {1}', th: '{0}ต้องไม่น้อยกว่า {1}' } }
    }
  },
  attributesMap: {},
  steps: { location: ['headline'], details: ['price', 'bathrooms', 'headline'], media: [], summary: ['headline'] }
})
