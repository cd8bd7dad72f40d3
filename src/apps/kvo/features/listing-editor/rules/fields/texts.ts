import { FieldName } from '@core/database/FieldName'
import { Countries, type Country } from '../../../../base/constants/build'
import { SerializerType as As } from '../../record/SerializerType'
import { FieldTypes } from '../FieldTypes'
import { type FieldTemplate, type FieldTemplates, storedAt } from './FieldTemplate'

const headline = (serializer: ReturnType<typeof storedAt>, id: FieldName): FieldTemplate => ({
  id,
  type: FieldTypes.TextFieldDefaultHelperText,
  ...serializer,
  validations: ['headline_length', 'punctuation', 'offensive'],
  attributes: ['count_headline']
})

const description = (serializer: ReturnType<typeof storedAt>, id: FieldName): FieldTemplate => ({
  id,
  type: FieldTypes.Multiline,
  ...serializer,
  validations: ['description_length', 'offensive_description'],
  attributes: ['count_description']
})

const { PrimaryDescriptionText, SecondaryDescriptionText } = FieldName

/** Fields for the headline and the description. In Thailand, there are separate ones for Thai and English. */
export const texts = (market: Country): FieldTemplates =>
  market === Countries.Th
    ? {
        headlineTh: headline(storedAt(As.LocalizedHeadline, '$.headlines.th'), PrimaryDescriptionText),
        descriptionTh: description(storedAt(As.FieldSerializerType, '$.descriptions.th'), PrimaryDescriptionText),
        headlineEn: headline(storedAt(As.LocalizedHeadline, '$.headlines.en'), SecondaryDescriptionText),
        descriptionEn: description(storedAt(As.FieldSerializerType, '$.descriptions.en'), SecondaryDescriptionText)
      }
    : {
        headline: headline(storedAt(As.HeadlineSerializerType, '$.localizedHeadline'), PrimaryDescriptionText),
        description: description(storedAt(As.LocalizedTextSerializerType, 'description'), PrimaryDescriptionText)
      }
