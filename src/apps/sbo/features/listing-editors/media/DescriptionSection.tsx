import { type LayoutChangeEvent, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { TextField } from '../../../kit/form/TextField'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { usePreListingValidator } from '../listing/usePreListingValidator'
import { SectionHead } from './SectionHead'

interface DescriptionSectionProps {
  /** What is missing is said. */
  isChecked: boolean
  onLayout: (event: LayoutChangeEvent) => void
}

export function DescriptionSection({ isChecked, onLayout }: DescriptionSectionProps) {
  const { headline, setHeadline, description, setDescription } = useListingsCreation()
  const { preListingValidator, validatorErrMsg } = usePreListingValidator()
  const missing = (text: string | null, message: 'headline_missing' | 'description_missing') =>
    isChecked && !text?.trim() ? translate(message) : undefined
  return (
    <View onLayout={onLayout} style={{ gap: 16 }}>
      <SectionHead title={translate('description_section')} />
      <TextField
        mandatory
        label={translate('headline')}
        placeholder={translate('headline_placeholder')}
        value={headline ?? ''}
        errorMessage={validatorErrMsg.headline ?? missing(headline, 'headline_missing')}
        onChangeText={text => {
          setHeadline(text)
          preListingValidator({ input: { title: { en_GB: text } }, inputType: 'headline' })
        }}
      />
      <TextField
        mandatory
        multiline
        numberOfLines={6}
        label={translate('description_english')}
        placeholder={translate('description_placeholder')}
        value={description.en_GB ?? ''}
        errorMessage={validatorErrMsg.descEn ?? missing(description.en_GB, 'description_missing')}
        onChangeText={text => {
          setDescription(current => ({ ...current, en_GB: text }))
          preListingValidator({ input: { description: { en_GB: text } }, inputType: 'descriptionEn' })
        }}
      />
      <TextField
        multiline
        numberOfLines={6}
        label={translate('description_malay')}
        value={description.ms_MY ?? ''}
        errorMessage={validatorErrMsg.descMy ?? undefined}
        onChangeText={text => {
          setDescription(current => ({ ...current, ms_MY: text }))
          preListingValidator({ input: { description: { ms_MY: text } }, inputType: 'descriptionMy' })
        }}
      />
    </View>
  )
}
