import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { View } from 'react-native'
import { IconLabelList } from '../../parts/IconLabelList'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { agentTransactionTypeAtom } from './transactionAtoms'
import { propertyTypes, TRANSACTION_KEYS } from './transactionKinds'

/** Lists the locations of the agent's transactions of one type. `label` is the translated name of the type. */
export function TransactionLocations({ label }: { label: string }) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const transactionType = useAtomValue(agentTransactionTypeAtom)
  const [kind] = TRANSACTION_KEYS.find(([, text]) => t(text) === label) ?? []
  const transactions = kind && transactionType?.[kind]
  if (!transactions) return null
  return (
    <View style={{ gap: spacing('x4') }}>
      {propertyTypes.map(([type, , title]) => {
        const locations = transactions[type]?.locations ?? []
        if (locations.length === 0) return null
        return (
          <View key={type} style={{ gap: spacing('x4') }}>
            <Text typography="label/s" role="heading">
              {t(title)}
            </Text>
            <IconLabelList items={locations.map(location => ({ icon: PinLocationOutline, label: location }))} />
          </View>
        )
      })}
    </View>
  )
}
