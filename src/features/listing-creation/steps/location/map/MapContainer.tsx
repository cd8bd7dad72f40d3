import type { PlaceMapHandle } from '@platform/PlaceMap'
import { late } from '@vimble/foundation/late'
import { MinusSmallOutline } from '@vimble/icons/MinusSmallOutline'
import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import { PlusAddSmallOutline } from '@vimble/icons/PlusAddSmallOutline'
import { Icon, Text, useVimble } from '@vimble/packages/listing-creation'
import { Accordion } from '@vimble/packages/listing-creation/Accordion'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { Button, RoundButton } from '@vimble/packages/listing-creation/Button'
import { useAtomValue } from 'jotai'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { defaultLocation, mapZoomLevel, zoom } from '../../../draft/locationConstants'
import { mapContainerUIAtom, mapStatesAtom } from '../../../fields/location/mapAtoms'
import { maskedLocationAtom } from '../../../fields/location/typeAtoms'
import { mapPinHome } from '../../../gallery/views/pictures'
import { useTexts } from '../../../texts/useTexts'
import { LocationIssueModal } from '../issue/LocationIssueModal'

/** Until its script has come, and without a connection, the grey ground and the pin remain. */
const PlaceMap = late(
  async () => (await import('@platform/PlaceMap')).PlaceMap,
  () => <View style={styles.waiting}>{mapPinHome}</View>,
  { isUnseen: true }
)

/** The map's steps halve what is seen, from the whole earth on. */
const placeZoom = Math.round(Math.log2(360 / zoom))
const countryZoom = { sg: 10, my: mapZoomLevel.MIN, th: mapZoomLevel.MIN }

/** Shows where the listing is, once the agent wants to see it. */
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
          <Alert.Layout.BodyText>{t('location_issue_alert_description')}</Alert.Layout.BodyText>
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
  const { color } = useVimble()
  const map = useRef<PlaceMapHandle>(null)
  const { latitude, longitude } = useAtomValue(mapContainerUIAtom)
  const { defaultCountry } = useAtomValue(mapStatesAtom)
  const isMasked = useAtomValue(maskedLocationAtom).value === true
  const isKnown = latitude !== undefined
  const buttons = [
    { name: t('location_map_zoom_in'), icon: PlusAddSmallOutline, press: () => map.current?.zoomBy(1) },
    { name: t('location_map_zoom_out'), icon: MinusSmallOutline, press: () => map.current?.zoomBy(-1) },
    { name: t('location_map_recenter'), icon: PinLocationOutline, press: () => map.current?.recenter() }
  ]
  return (
    <View style={styles.section} testID="test-map">
      <PlaceMap
        ref={map}
        center={isKnown ? { latitude, longitude } : defaultLocation[defaultCountry]}
        zoom={isKnown ? placeZoom : countryZoom[defaultCountry]}
        leastZoom={mapZoomLevel.MIN}
        mostZoom={mapZoomLevel.MAX}
        pin={isKnown ? mapPinHome : undefined}
        style={StyleSheet.absoluteFill}
      />
      {isMasked && (
        <View style={[styles.badge, { backgroundColor: color('surface') }]}>
          <Icon icon={PinLocationOutline} width={20} height={20} />
          <Text typography="label/xs" style={styles.badgeText}>
            {t('location_map_approximate')}
          </Text>
        </View>
      )}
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
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 10,
    left: 10,
    maxWidth: '75%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12
  },
  badgeText: { flexShrink: 1 },
  buttons: { position: 'absolute', bottom: 70, right: 10, alignItems: 'flex-end', gap: 8 },
  alert: { marginTop: 16 },
  report: { alignSelf: 'flex-start', paddingHorizontal: 0 }
})
