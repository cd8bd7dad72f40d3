import { StyleSheet } from 'react-native'
import { Colors } from '../../../kit/theme'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { SlotPicture } from '../parts/SlotPicture'

/** Photo on a slot's card. */
export const ListItemImage = ({ data }: { data: FeaturedAgentSlot }) => (
  <SlotPicture id="item-image" slotData={data} style={styles.picture} />
)

const styles = StyleSheet.create({ picture: { width: '100%', height: 96, backgroundColor: Colors.neutralPrimary } })
