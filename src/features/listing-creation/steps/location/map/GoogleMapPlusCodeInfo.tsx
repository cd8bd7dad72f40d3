import { openExternally } from '@platform/links/outsideLinks'
import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import { Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { Image } from '@vimble/packages/listing-creation/Image'
import { Modal } from '@vimble/packages/listing-creation/Modal'
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '../../../texts/useTexts'
import { plusCodeGuide } from './plusCodeGuide'

interface GoogleMapPlusCodeInfoProps {
  isVisible: boolean
  /** Called when the agent closes the explanation. */
  onClose: () => void
}

/** Explains what a Google Maps plus code is, and where to find one. */
export function GoogleMapPlusCodeInfo({ isVisible, onClose }: GoogleMapPlusCodeInfoProps) {
  const t = useTexts()
  const { spacing } = useVimble()
  const titleID = useId()
  const group = { gap: spacing('x2') }
  return (
    <ContentSheet isVisible={isVisible} titleID={titleID} onDismiss={onClose} style={styles.place}>
      <Modal>
        <Modal.Header>
          <Modal.Header.Title nativeID={titleID}>{t('location_google_maps_tooltip_title')}</Modal.Header.Title>
          <Modal.Header.Button onPress={onClose} />
        </Modal.Header>
        <Modal.Body style={{ gap: spacing('x4') }}>
          <View style={group}>
            <Text typography="label/xs">{t('location_google_maps_tooltip_description')}</Text>
            <Surface borderWidth={1} borderColor="border/active/secondary" style={styles.frame}>
              <Image source={plusCodeGuide.illustration} style={styles.picture} />
            </Surface>
          </View>
          <View style={[group, styles.links]}>
            <Text typography="label/xs" underline role="link" onPress={() => openExternally(plusCodeGuide.mapPage)}>
              {t('location_google_maps_tooltip_map_text')}
            </Text>
            <Text typography="label/xs" underline role="link" onPress={() => openExternally(plusCodeGuide.helpPage)}>
              {t('location_google_maps_tooltip_help_center_text')}
            </Text>
          </View>
        </Modal.Body>
      </Modal>
    </ContentSheet>
  )
}

const styles = StyleSheet.create({
  place: { padding: 16, paddingBottom: 32 },
  frame: {
    width: 224,
    height: 64,
    borderRadius: 16,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center'
  },
  picture: { width: 234, height: 64 },
  links: { alignItems: 'flex-start' }
})
