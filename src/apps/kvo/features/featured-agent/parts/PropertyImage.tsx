import { StyleSheet, View } from 'react-native'
import { COUNTRY, Countries, isSG } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Text } from '../../../kit/text/Text'
import { Colors } from '../../../kit/theme'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { getSlotName } from '../../../stores/featured-agent/slots'
import { SlotPicture } from './SlotPicture'

interface PropertyImageProps {
  tabKey: string
  slotData: FeaturedAgentSlot
}

/** Photo and name of a slot. */
export function PropertyImage({ tabKey, slotData }: PropertyImageProps) {
  const { formatMessage } = useLocalize()
  const { regionName, fullDisplayType } = slotData
  const name = getSlotName(slotData, formatMessage)
  const hasRegion = COUNTRY === Countries.My && tabKey !== FeaturedAgentTabKeys.Condo && regionName
  return (
    <View>
      <SlotPicture id="property-image" slotData={slotData} style={styles.picture} />
      <View style={styles.texts}>
        {isSG && fullDisplayType ? (
          <Text type={Text.types.Caption} style={styles.type}>
            {fullDisplayType.toUpperCase()}
          </Text>
        ) : null}
        <Text role="heading" type={Text.types.H2}>
          {hasRegion ? `${name}, ${regionName}` : name}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 200, backgroundColor: Colors.neutralPrimary },
  texts: { padding: 16, gap: 4 },
  type: { letterSpacing: 0.5 }
})
