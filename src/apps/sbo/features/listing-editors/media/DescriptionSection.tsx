import { type LayoutChangeEvent, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { TextField } from '../../../kit/form/TextField'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { EditedListing } from '../listing/EditedListing'
import { usePreListingValidator } from '../listing/usePreListingValidator'
import { SectionHead } from './SectionHead'

interface TextProps {
  listing?: EditedListing
  /** Whether missing texts show an error. */
  isChecked: boolean
}

function Headline({ listing, isChecked }: TextProps) {
  const { headline, setHeadline } = useListingsCreation()
  const { preListingValidator, validatorErrMsg } = usePreListingValidator(listing?.id)
  const missing = isChecked && !headline?.trim() ? translate('headline_missing') : undefined
  return (
    <TextField
      mandatory
      label={translate('headline')}
      placeholder={translate('headline_placeholder')}
      value={headline ?? ''}
      errorMessage={validatorErrMsg.headline ?? missing}
      onChangeText={text => {
        setHeadline(text)
        preListingValidator({ input: { title: { en_GB: text } }, inputType: 'headline' })
      }}
    />
  )
}

function Descriptions({ listing, isChecked }: TextProps) {
  const { description, setDescription } = useListingsCreation()
  const { preListingValidator, validatorErrMsg } = usePreListingValidator(listing?.id)
  const missing = isChecked && !description.en_GB?.trim() ? translate('description_missing') : undefined
  return (
    <>
      <TextField
        mandatory
        multiline
        numberOfLines={6}
        label={translate('description_english')}
        placeholder={translate('description_placeholder')}
        value={description.en_GB ?? ''}
        errorMessage={validatorErrMsg.descEn ?? missing}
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
    </>
  )
}

interface DescriptionSectionProps extends TextProps {
  onLayout: (event: LayoutChangeEvent) => void
}

export const DescriptionSection = ({ onLayout, ...texts }: DescriptionSectionProps) => (
  <View onLayout={onLayout} style={{ gap: 16 }}>
    <SectionHead title={translate('description_section')} />
    <Headline {...texts} />
    <Descriptions {...texts} />
  </View>
)
