import { injectViewId } from '@platform/react/injectViewId'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { numberWithCommas } from '../../../base/formats/numbers'
import { PrimeCreditIcon } from '../../../kit/icons/PrimeCreditIcon'
import { Text } from '../../../kit/text/Text'

interface PrimeCreditInfoProps {
  credits?: number | null
  id?: string
}

export function PrimeCreditInfo({ credits, id }: PrimeCreditInfoProps) {
  const { formatMessage } = useLocalize()
  const amount = numberWithCommas(credits ?? 0)
  const name = localeSingularOrMultiple('featured_agent.prime_credits', credits ?? 0)
  return (
    <View {...injectViewId(id)} style={styles.row}>
      <PrimeCreditIcon width={24} height={24} aria-hidden />
      {/* Screen readers announce the unit, which is otherwise clear from the coin. */}
      <Text id="prime-credits" type={Text.types.BodyBold1} aria-label={formatMessage({ id: name }, { amount })}>
        {amount}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } })
