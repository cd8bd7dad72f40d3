import { Image } from '@vimble/packages/kelvaro/Image'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COUNTRY, Countries } from '../../../../base/constants/build'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { type GlyphName, IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import {
  allowedMediaPhoto,
  suspendedMediaCollage,
  suspendedMediaFloorplan,
  suspendedMediaText
} from '../../../../kit/images/media'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'

/** Explains which photos are allowed, and which are suspended. */
export function QualityGuideScreen() {
  const { qualityPhotoGuide: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()

  const heading = (icon: GlyphName, color: string, id: TextId) => (
    <View style={styles.heading}>
      <IconDorvelle name={icon} style={[styles.icon, { color }]} />
      <Text role="heading" type={Text.types.BodyBold1} style={{ color: colors.textPrimary }}>
        {formatMessage({ id })}
      </Text>
    </View>
  )
  const example = (picture: number, id: TextId) => (
    <View style={styles.example}>
      <Image source={picture} contentFit="cover" style={themeStyles.image} />
      <Text type={Text.types.BodyRegular1} style={themeStyles.description}>
        {formatMessage({ id })}
      </Text>
    </View>
  )
  return (
    <ScrollView
      style={themeStyles.container}
      contentContainerStyle={[themeStyles.content, { paddingBottom: bottom + 16 }]}
    >
      <Text role="heading" type={Text.types.SubHeading} style={themeStyles.title}>
        {formatMessage({ id: 'edit_listings.photo_quality_guide_title' })}
      </Text>
      {heading(IconDorvelle.icons.CheckCircled, colors.success, 'edit_listings.photo_quality_guide_allowed')}
      {example(allowedMediaPhoto, 'edit_listings.photo_quality_guide_allowed_description')}
      {heading(IconDorvelle.icons.CloseCircled, colors.error, 'edit_listings.photo_quality_guide_suspended')}
      {example(suspendedMediaText, 'edit_listings.photo_quality_guide_suspended_description_1')}
      {example(suspendedMediaCollage, 'edit_listings.photo_quality_guide_suspended_description_2')}
      {COUNTRY !== Countries.Th &&
        example(suspendedMediaFloorplan, 'edit_listings.photo_quality_guide_suspended_description_3')}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 8, marginTop: 8, marginBottom: 12 },
  icon: { fontSize: 20 },
  example: { rowGap: 8 }
})
