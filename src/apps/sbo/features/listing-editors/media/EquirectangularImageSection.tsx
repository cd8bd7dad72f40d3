import { StyleSheet, View } from 'react-native'
import { openScreen } from '../../../base/navigation/openScreen'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { MediaGrid } from './MediaGrid'
import { SectionHead } from './SectionHead'
import type { Dragging } from './useFormScroll'

export function EquirectangularImageSection({ dragging }: { dragging: Dragging }) {
  const { equirectangularImages } = useListingsCreation()
  return (
    <View style={styles.section}>
      <SectionHead
        title={translate('equirectangular_images')}
        description={translate('equirectangular_description')}
        more={{
          title: translate('equirectangular_requirements'),
          description: translate('equirectangular_requirements_description')
        }}
      />
      {equirectangularImages.length > 0 ? (
        <Text style={styles.hint}>{translate('equirectangular_caption_hint')}</Text>
      ) : null}
      <MediaGrid
        section="360Photo"
        addTitle={translate('equirectangular_add')}
        onPressImage={image => openScreen('EquirectangularPlayer', { image })}
        dragging={dragging}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  hint: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text02 }
})
