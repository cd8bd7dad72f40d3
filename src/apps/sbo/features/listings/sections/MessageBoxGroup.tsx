import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { MessageBox } from '../../../kit/message/MessageBox'
import { Colors } from '../../../kit/styles/Colors'

interface MessageBoxGroupProps {
  /** The listing has just been copied. */
  showSuccessDuplicateBox: boolean
  isMigrationUpdateRequired?: boolean | null
  /** Missing for agents who cannot update the listing here. */
  gracePeriodProps?: { updateAction: () => void }
  dismissContainer: () => void
  goToDuplicatedDraftListing?: () => void
}

const grace = { color: Colors.error, style: { backgroundColor: Colors.errorLight } }

export function MessageBoxGroup({
  showSuccessDuplicateBox,
  isMigrationUpdateRequired,
  gracePeriodProps,
  dismissContainer,
  goToDuplicatedDraftListing
}: MessageBoxGroupProps) {
  if (!isMigrationUpdateRequired && !showSuccessDuplicateBox) return null
  return (
    <View style={styles.column}>
      {isMigrationUpdateRequired && gracePeriodProps ? (
        <MessageBox {...grace} gracePeriodProps={gracePeriodProps} />
      ) : null}
      {isMigrationUpdateRequired && !gracePeriodProps ? (
        <MessageBox {...grace} iconName="alert" description={translate('grace_period_description')} />
      ) : null}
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
