import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Icon } from '../../../kit/icons/Icon'
import { Progress } from '../../../kit/progress/Progress'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { type ListingsAction, useListingsManagement } from '../../../stores/listings-management/useListingsManagement'

const messages: Record<ListingsAction, TextId> = {
  upgrade: 'success_upgrade_listing_message',
  reactivate: 'success_online',
  offline: 'success_offline',
  delete: 'success_delete_listing_message',
  duplicate: 'success_copy_listing_message',
  readvertise: 'success_readvertise_listing_message',
  extend: 'success_extend_listing'
}

/** How long the message stays once it has been drawn in. */
const REST = 2000

/** Says what has just been done to a listing. */
export function ListingsActionProgressDialog() {
  const { listingsAction, displayActionProgress, setDisplayActionProgress } = useListingsManagement()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  if (!displayActionProgress) return null
  return (
    <Progress.Dialog
      visible
      indicator={false}
      icon={<Icon iconName="check_circle_outline" style={styles.icon} />}
      text={<Text style={styles.text}>{translate(messages[listingsAction])}</Text>}
      onAnimationFinished={() => {
        timer.current = setTimeout(() => setDisplayActionProgress(false), REST)
      }}
      style={styles.card}
    />
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.dimBackground },
  icon: { fontSize: 48, color: Colors.white },
  text: { ...Fonts.weight500_16, lineHeight: 24, textAlign: 'center', color: Colors.white }
})
