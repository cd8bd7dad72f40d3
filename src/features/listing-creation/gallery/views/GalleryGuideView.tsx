import type { GlyphProps } from '@vimble/icon/Glyph'
import { Book2GuideInfoFaqOutline } from '@vimble/icons/Book2GuideInfoFaqOutline'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { RoundButton } from '@vimble/packages/listing-creation/Button'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { StyleSheet, View, type ViewStyle } from 'react-native'

interface GalleryGuideViewProps {
  texts: { heading: string; subHeading: string; openGuide: string }
  onGuideBtnPress: () => void
}

const GuideIcon = (props: GlyphProps) => <Book2GuideInfoFaqOutline {...props} width={16} height={16} />

// Full-width coloured background. The negative margins cancel the step's padding.
const band = themedStyle(
  ({ spacing, color }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing('x4'),
    marginHorizontal: -spacing('x4'),
    marginTop: -spacing('x5'),
    paddingHorizontal: spacing('x4'),
    paddingTop: spacing('x5'),
    backgroundColor: color('fill/neutral/primary')
  })
)

/** The gallery's heading, with a button for the guide to good photos. */
export function GalleryGuideView({ texts, onGuideBtnPress }: GalleryGuideViewProps) {
  return (
    <View style={band(useVimble())}>
      <View style={styles.texts}>
        <Text typography="label/m">{texts.heading}</Text>
        <Text typography="body/xs">{texts.subHeading}</Text>
      </View>
      <RoundButton
        small
        type="secondary"
        aria-label={texts.openGuide}
        onPress={onGuideBtnPress}
        testID="test-gallery-guide-button"
      >
        <GuideIcon />
      </RoundButton>
    </View>
  )
}

const styles = StyleSheet.create({ texts: { flexShrink: 1 } })
