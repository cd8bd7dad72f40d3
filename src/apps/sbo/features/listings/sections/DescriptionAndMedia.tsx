import { useState } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'
import { get } from '../../../base/listing-labels/get'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { editButtonOf, type SectionProps } from './editButtonOf'
import { ListingSection } from './ListingSection'

/** Headline and description in English and Malay. The newest listing editor only has English texts. */
export function DescriptionAndMedia(props: SectionProps) {
  const { listing } = props
  const { listingCreationV3 } = useFeatureToggle().featureFlag ?? {}
  const [showsOther, setShowsOther] = useState(false)
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setShowsOther(!showsOther)
  }
  return (
    <ListingSection title={translate('description_and_media')} {...editButtonOf(props)}>
      <View style={styles.block}>
        <Text style={styles.label}>{translate('headline')}</Text>
        <Text style={styles.headline}>{get(listing, 'title.en_GB')}</Text>
      </View>
      <View style={styles.block}>
        <Text style={styles.label}>{translate('description')}</Text>
        {listingCreationV3 ? null : <Text style={styles.language}>{translate('title_en')}</Text>}
        <Text style={styles.text}>{get(listing, 'description.en_GB')}</Text>
      </View>
      {listingCreationV3 ? null : (
        <>
          {showsOther ? (
            <View style={styles.block}>
              <Text style={styles.language}>{translate('title_my')}</Text>
              <Text style={styles.text}>{get(listing, 'description.ms_MY')}</Text>
            </View>
          ) : null}
          <Button
            title={translate(showsOther ? 'hide_other_languages' : 'view_other_languages')}
            aria-expanded={showsOther}
            iconEnd={showsOther ? 'chevron_up' : 'chevron_down'}
            iconEndStyle={styles.buttonText}
            textStyle={styles.buttonText}
            onPress={toggle}
            style={styles.button}
          />
        </>
      )}
    </ListingSection>
  )
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  label: { ...Fonts.weight300_14, color: Colors.labelDescription },
  headline: { ...Fonts.weight500_16, lineHeight: 24, color: Colors.text },
  language: { ...Fonts.weight700_12, color: Colors.text02 },
  text: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text },
  button: { minHeight: 44, alignSelf: 'flex-start', paddingHorizontal: 0 },
  buttonText: { color: Colors.tintColor }
})
