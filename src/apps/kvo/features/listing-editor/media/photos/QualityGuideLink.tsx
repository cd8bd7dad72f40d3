import { useNavigation } from '@react-navigation/native'
import { PHOTO_QUALITY_GUIDE } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import { TextLink } from '../TextLink'

export function QualityGuideLink() {
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  return (
    <TextLink
      id="photo-quality-guide-cta"
      title={formatMessage({ id: 'edit_listings.photo_quality_guide_link' })}
      onPress={() => navigation.navigate(PHOTO_QUALITY_GUIDE)}
    />
  )
}
