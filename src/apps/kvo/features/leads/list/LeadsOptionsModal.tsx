import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Badge } from '@vimble/packages/kelvaro/Badge'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { Touchable } from '../../../kit/press/Touchable'

export interface LeadsOption {
  id: string
  title: string
  onPress: () => void
  hasBetaTag?: boolean
  /** Icon at the end of the row. */
  icon?: ReactNode
}

interface LeadsOptionsModalProps {
  isVisible: boolean
  onClose: () => void
  options: readonly LeadsOption[]
}

/** Menu of the Leads tab. Stays open unless the option's `onPress` closes it. */
export function LeadsOptionsModal({ isVisible, onClose, options }: LeadsOptionsModalProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <BottomModalView
      title={formatMessage({ id: 'lead.menu' })}
      isVisible={isVisible}
      onClosePress={onClose}
      onDismiss={onClose}
      onBackButtonPress={onClose}
    >
      {options.map(({ id, title, onPress, hasBetaTag, icon }) => (
        <Touchable key={id} id={id} style={[styles.row, { gap: spacing('x2') }]} onPress={onPress}>
          <View style={[styles.title, { gap: spacing('x2') }]}>
            <Text typography="body/s" style={styles.text}>
              {title}
            </Text>
            {hasBetaTag && (
              <Badge type="primary" borderWidth={0}>
                <Badge.Text>{formatMessage({ id: 'common.beta' }).toUpperCase()}</Badge.Text>
              </Badge>
            )}
          </View>
          {icon}
        </Touchable>
      ))}
    </BottomModalView>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 }
})
