import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { MessageBox } from '../../../kit/message/MessageBox'
import { Colors } from '../../../kit/styles/Colors'

interface MessageBoxGroupProps {
  /** Whether the listing has just been copied. */
  showSuccessDuplicateBox: boolean
  /** Set if the listing lacks required details. */
  gracePeriodProps?: { updateAction?: () => void; isOver: boolean }
  dismissContainer: () => void
  goToDuplicatedDraftListing?: () => void
}

const grace = { color: Colors.error, style: { backgroundColor: Colors.errorLight } }

export function MessageBoxGroup({
  showSuccessDuplicateBox,
  gracePeriodProps,
  dismissContainer,
  goToDuplicatedDraftListing
}: MessageBoxGroupProps) {
  if (!gracePeriodProps && !showSuccessDuplicateBox) return null
  return (
    <View style={styles.column}>
      {gracePeriodProps ? <MessageBox {...grace} gracePeriodProps={gracePeriodProps} /> : null}
      {showSuccessDuplicateBox ? (
        <MessageBox
          color={Colors.successAlert}
          iconName="check_circle"
          description={translate('success_duplicate_listing')}
          actionLabel={goToDuplicatedDraftListing && translate('edit_copy')}
          onPressAction={goToDuplicatedDraftListing}
          enableClose
          onPressClose={dismissContainer}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ column: { gap: 12, padding: 16 } })
