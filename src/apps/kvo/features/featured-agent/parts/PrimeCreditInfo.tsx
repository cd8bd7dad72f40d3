import { injectViewId } from '@platform/injectViewId'
import { StyleSheet, View } from 'react-native'
import { numberWithCommas } from '../../../base/formats/numbers'
import { PrimeCreditIcon } from '../../../kit/icons/PrimeCreditIcon'
import { Text } from '../../../kit/text/Text'

interface PrimeCreditInfoProps {
  credits?: number | null
  id?: string
}

/** An amount of prime credits. */
export const PrimeCreditInfo = ({ credits, id }: PrimeCreditInfoProps) => (
  <View {...injectViewId(id)} style={styles.row}>
    <PrimeCreditIcon width={24} height={24} />
    <Text id="prime-credits" type={Text.types.BodyBold1}>
      {numberWithCommas(credits ?? 0)}
    </Text>
  </View>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } })
