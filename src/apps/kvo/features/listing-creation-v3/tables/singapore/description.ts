import type { FieldsConfig, FlowWithLabel } from '../FieldConfig'
import { ComponentsMapEnum as Component, type FieldKey, Fields, ValidationMapperEnum } from '../names'

export const HEADLINE_MAX_LENGTH = 70

export const descriptionFlow: readonly (FieldKey | FlowWithLabel)[] = [
  Fields.DescriptionHeadline,
  Fields.DescriptionContent
]

export const descriptionConfig: FieldsConfig = {
  [Fields.DescriptionHeadline]: {
    label: 'Headline',
    field: 'listing.data.localizedHeadline',
    component: Component.DescriptionHeadingTextarea,
    dataAutomationId: 'description-headline',
    placeholder: 'A short sentence to describe the highlights',
    validations: { required: true, type: 'string', max: HEADLINE_MAX_LENGTH },
    validationMapperFunction: ValidationMapperEnum.DescriptionHeadingValidationMapper,
    children: [
      {
        code: '',
        description: '',
        dataAutomationId: 'description-headline-input',
        props: { maxLength: HEADLINE_MAX_LENGTH }
      }
    ]
  },
  [Fields.DescriptionContent]: {
    label: 'Description',
    field: 'listing.data.localizedDescription',
    component: Component.DescriptionContentTextarea,
    dataAutomationId: 'description-content',
    placeholder: 'Describe the property and its surroundings',
    validations: { type: 'string', required: true, minWords: 20 },
    validationMapperFunction: ValidationMapperEnum.DescriptionContentValidationMapper,
    children: [{ code: '', description: '', dataAutomationId: 'description-content-input', props: { maxLength: 2000 } }]
  }
}
