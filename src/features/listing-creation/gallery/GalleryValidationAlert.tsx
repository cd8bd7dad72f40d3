import { useVimble } from '@vimble/packages/listing-creation'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { useAtomValue } from 'jotai'
import { ValidationFieldWrapper } from '../fields/scroll-to-error/ValidationFieldWrapper'
import { useTexts } from '../texts/useTexts'
import { showGalleryValidationErrorAtom } from './nextActionAtom'
import { pluralSuffix } from './pluralSuffix'
import { galleryModuleValidationAtom, galleryValidationAtom } from './validationAtoms'

/** Shows how many photos are required, once the agent has pressed Next. */
export function GalleryValidationAlert() {
  const t = useTexts()
  const marginTop = useVimble().spacing('x4')
  const { minUnitPhotos } = useAtomValue(galleryValidationAtom)
  const { isValid, suspendedImages } = useAtomValue(galleryModuleValidationAtom)
  const hasError = useAtomValue(showGalleryValidationErrorAtom) && !isValid
  const suspended =
    `media_grid_section_validation_unable_to_publish_sub_heading_suspended_${pluralSuffix(suspendedImages)}` as const
  const texts = [
    t('media_grid_section_validation_unable_to_publish_sub_heading', { minUnitPhotos }),
    ...(suspendedImages > 0 ? [t(suspended, { suspendedImages })] : [])
  ]
  return (
    <ValidationFieldWrapper fieldName="gallery" hasError={hasError}>
      {hasError && (
        <Alert color="red" testID="test-gallery-validation" style={{ marginTop }}>
          <Alert.Icon />
          <Alert.Layout>
            <Alert.Layout.Title>{t('media_grid_section_validation_unable_to_publish_heading')}</Alert.Layout.Title>
            <Alert.Layout.BodyText numberOfLines={undefined}>{texts.join(' ')}</Alert.Layout.BodyText>
          </Alert.Layout>
        </Alert>
      )}
    </ValidationFieldWrapper>
  )
}
