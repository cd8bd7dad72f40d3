import { FieldName } from '@core/database/FieldName'
import { Countries, type Country } from '../../../../base/constants/build'
import { SerializerType as As } from '../../record/SerializerType'
import { FieldTypes } from '../FieldTypes'
import { at, type FieldTemplate, type FieldTemplates } from './FieldTemplate'

const headline = (serializer: ReturnType<typeof at>, id: FieldName): FieldTemplate => ({
  id,
  type: FieldTypes.TextFieldDefaultHelperText,
  ...serializer,
  validations: ['headline_length', 'punctuation', 'offensive'],
  attributes: ['count_headline']
})

const description = (serializer: ReturnType<typeof at>, id: FieldName): FieldTemplate => ({
  id,
  type: FieldTypes.Multiline,
  ...serializer,
  validations: ['description_length', 'offensive_description'],
  attributes: ['count_description']
})

const { PrimaryDescriptionText, SecondaryDescriptionText } = FieldName

/** In Thailand, each language has its own texts. */
export const texts = (market: Country): FieldTemplates =>
  market === Countries.Th
    ? {
        headlineTh: headline(at(As.LocalizedHeadline, '$.headlines.th'), PrimaryDescriptionText),
        descriptionTh: description(at(As.FieldSerializerType, '$.descriptions.th'), PrimaryDescriptionText),
        headlineEn: headline(at(As.LocalizedHeadline, '$.headlines.en'), SecondaryDescriptionText),
        descriptionEn: description(at(As.FieldSerializerType, '$.descriptions.en'), SecondaryDescriptionText)
      }
    : {
        headline: headline(at(As.HeadlineSerializerType, '$.localizedHeadline'), PrimaryDescriptionText),
        description: description(at(As.LocalizedTextSerializerType, 'description'), PrimaryDescriptionText)
      }
