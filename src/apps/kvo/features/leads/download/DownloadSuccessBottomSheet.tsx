import { injectViewId } from '@platform/react/injectViewId'
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { BottomShelf } from '@vimble/packages/kelvaro/BottomShelf'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomSheet } from '../../../kit/bottom-sheet/BottomSheet'
import { CheckmarkSmallGreen } from '../../../kit/icons/CheckmarkSmallGreen'
import { Touchable } from '../../../kit/press/Touchable'

interface DownloadSuccessBottomSheetProps {
  show: boolean
  onCloseClick: () => void
}

const id = 'download-success-bottom-sheet'

/** Bottom sheet after a successful request for an export. Says that a link to the file will follow. */
export function DownloadSuccessBottomSheet({ show, onCloseClick }: DownloadSuccessBottomSheetProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <BottomSheet
      destination={BottomSheet.destination.MainModals}
      isVisible={show}
      isHideIconVisible={false}
      onHideRequest={onCloseClick}
      renderHeader={() => (
        <View style={[styles.header, { padding: spacing('x4') }]}>
          <Touchable
            id={`${id}-close-icon`}
            accessibilityLabel={formatMessage({ id: 'common.close' })}
            hitSlop={12}
            onPress={onCloseClick}
          >
            <Icon icon={CrossedLargeCloseOutline} width={24} height={24} />
          </Touchable>
        </View>
      )}
    >
      <View {...injectViewId(id)} style={[styles.body, { padding: spacing('x4'), gap: spacing('x2') }]}>
        <View {...injectViewId(`${id}-image`)}>
          <CheckmarkSmallGreen />
        </View>
        <Text role="heading" typography="label/l" style={styles.text}>
          {formatMessage({ id: 'lead.download.success.title' })}
        </Text>
        <Text typography="body/s" style={styles.text}>
          {formatMessage({ id: 'lead.download.success.desc' })}
        </Text>
      </View>
      <BottomShelf
        id={`${id}-button`}
        primaryLabel={formatMessage({ id: 'lead.download.success.button_text' })}
        onPressPrimary={onCloseClick}
      />
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-end' },
  body: { alignItems: 'center' },
  text: { textAlign: 'center' }
})
