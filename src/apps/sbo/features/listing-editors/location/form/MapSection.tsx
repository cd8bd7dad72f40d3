import { openExternally } from '@platform/links/outsideLinks'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../../base/codes/referenceData'
import { translate } from '../../../../base/texts/translate'
import { Label } from '../../../../kit/form/Label'
import { Icon } from '../../../../kit/icons/Icon'
import { Touchable } from '../../../../kit/press/Touchable'
import { Colors } from '../../../../kit/styles/Colors'
import { Fonts } from '../../../../kit/styles/Fonts'
import { Text } from '../../../../kit/text/Text'
import type { StepMap } from '../../../../stores/listing-creation/StepLocation'

/** Map with the property's pin. Stays empty if the map's script can't be loaded. */
const PlaceMap = lazyComponent(async () => (await import('@platform/maps/PlaceMap')).PlaceMap, undefined, {
  isUnseen: true
})

const ZOOM = { least: 10, most: 19, first: 17 }
const { whatsAppTo, whatsAppNo, tel, phoneNo, mailTo, email } = referenceData.contacts

const Contact = ({ address, text }: { address: string; text: string }) => (
  <Text role="link" onPress={() => void openExternally(address)} style={styles.link}>
    {text}
  </Text>
)

interface MapSectionProps {
  map: Pick<StepMap, 'showMap' | 'showPin' | 'markers' | 'address'>
  /** Set if the address couldn't be looked up. */
  onRetry?: () => void
}

/** Map with the property's pin, as buyers will see it. */
export function MapSection({ map: { showMap, showPin, markers, address }, onRetry }: MapSectionProps) {
  const [marker] = markers
  return (
    <View style={styles.section}>
      <Label text={translate('your_project_location')} />
      <View style={styles.ground}>
        {showMap && marker ? (
          <PlaceMap
            center={marker.coordinate}
            zoom={ZOOM.first}
            leastZoom={ZOOM.least}
            mostZoom={ZOOM.most}
            pin={showPin ? <Icon iconName="map_pin" style={[styles.pin, { color: marker.color }]} /> : undefined}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Text aria-live="polite" style={styles.nothing}>
            {translate(onRetry ? 'location_not_looked_up' : address ? 'address_not_on_map' : 'no_location')}
          </Text>
        )}
        {onRetry ? (
          <Touchable onPress={onRetry} style={styles.retry}>
            <Text style={styles.link}>{translate('try_again')}</Text>
          </Touchable>
        ) : null}
      </View>
      <Text style={styles.statement}>
        {translate('map_statement_first_phrase')} <Contact address={whatsAppTo} text={whatsAppNo} />
        {translate('map_statement_second_phrase')} <Contact address={tel} text={phoneNo} />{' '}
        {translate('map_statement_third_phrase')} <Contact address={mailTo} text={email} />
        {translate('map_statement_fourth_phrase')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  ground: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.disabledBackground
  },
  nothing: { ...Fonts.weight300_16, paddingHorizontal: 16, textAlign: 'center', color: Colors.text02 },
  retry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  pin: { fontSize: 40 },
  statement: { ...Fonts.weight300_14, lineHeight: 22, color: Colors.text02 },
  link: { ...Fonts.weight500_14, color: Colors.primaryBrandingColor }
})
