import type { PlaceMapHandle } from '@platform/maps/PlaceMapProps'
import { MinusSmallOutline } from '@vimble/icons/MinusSmallOutline'
import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import { PlusAddSmallOutline } from '@vimble/icons/PlusAddSmallOutline'
import { Icon } from '@vimble/packages/listing-creation'
import { Accordion } from '@vimble/packages/listing-creation/Accordion'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { Button, RoundButton } from '@vimble/packages/listing-creation/Button'
import { useAtomValue } from 'jotai'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { mapContainerUIAtom, mapStatesAtom } from '../../../fields/location/mapAtoms'
import { maskedLocationAtom } from '../../../fields/location/typeAtoms'
import { useTexts } from '../../../texts/useTexts'
import { LocationIssueModal } from '../issue/LocationIssueModal'
import { ListingMap } from './ListingMap'

/** A collapsible map of the listing's location. It loads when it is first opened. */
export function MapContainer() {
  const t = useTexts()
  const [isOpen, setOpen] = useState(false)
  const [wasOpened, setOpened] = useState(false)
  const [isReporting, setReporting] = useState(false)
  return (
    <View>
      <Accordion expanded={isOpen} style={styles.wide}>
        <Accordion.Header
          testID="test-map-toggle"
          onPress={() => {
            setOpened(true)
            setOpen(!isOpen)
          }}
        >
          <Accordion.Header.Title>{t('location_map_title')}</Accordion.Header.Title>
        </Accordion.Header>
        <Accordion.Panel style={styles.panel}>{wasOpened && <Section />}</Accordion.Panel>
      </Accordion>
      <Alert color="gray" style={styles.alert}>
        <Alert.Icon />
        <Alert.Layout>
          <Alert.Layout.Title>{t('location_issue_alert_title')}</Alert.Layout.Title>
          <Alert.Layout.BodyText numberOfLines={undefined}>
            {t('location_issue_alert_description')}
          </Alert.Layout.BodyText>
          <Button
            type="link"
            small
            onPress={() => setReporting(true)}
            testID="test-location-issue-button"
            style={styles.report}
          >
            <Button.Text>{t('location_issue_open')}</Button.Text>
          </Button>
        </Alert.Layout>
      </Alert>
      <LocationIssueModal isVisible={isReporting} onClose={() => setReporting(false)} />
    </View>
  )
}

function Section() {
  const t = useTexts()
  const map = useRef<PlaceMapHandle>(null)
  const { latitude, longitude } = useAtomValue(mapContainerUIAtom)
  const { defaultCountry } = useAtomValue(mapStatesAtom)
  const isMasked = useAtomValue(maskedLocationAtom).value === true
  const buttons = [
    { name: t('location_map_zoom_in'), icon: PlusAddSmallOutline, press: () => map.current?.zoomBy(1) },
    { name: t('location_map_zoom_out'), icon: MinusSmallOutline, press: () => map.current?.zoomBy(-1) },
    { name: t('location_map_recenter'), icon: PinLocationOutline, press: () => map.current?.recenter() }
  ]
  return (
    <View style={styles.section} testID="test-map">
      <ListingMap
        ref={map}
        place={latitude === undefined ? undefined : { latitude, longitude }}
        country={defaultCountry}
        notice={isMasked ? t('location_map_approximate') : undefined}
      />
      <View style={styles.buttons}>
        {buttons.map(({ name, icon, press }) => (
          <RoundButton key={name} type="secondary" small aria-label={name} onPress={press}>
            <Icon icon={icon} />
          </RoundButton>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: -12 },
  panel: { left: 0, right: 0, paddingHorizontal: 12 },
  section: { width: '100%', height: 280, backgroundColor: '#a1a1a1', borderRadius: 12, overflow: 'hidden' },
  buttons: { position: 'absolute', bottom: 70, right: 10, alignItems: 'flex-end', gap: 8 },
  alert: { marginTop: 16 },
  report: { alignSelf: 'flex-start', paddingHorizontal: 0 }
})
