import { ContentSheet, type ContentSheetProps } from '@vimble/bottom-sheet/ContentSheet'
import { Modal } from '@vimble/packages/listing-overview/Modal'
import { useId } from 'react'
import { StyleSheet } from 'react-native'

interface BottomSheetProps extends Omit<ContentSheetProps, 'titleID' | 'style'> {
  title: string
}

/** Bottom sheet with a title and a close button, for the filters and details in the listing overview. */
export function BottomSheet({ title, onDismiss, children, ...rest }: BottomSheetProps) {
  const titleID = useId()
  return (
    <ContentSheet scrollable {...rest} titleID={titleID} onDismiss={onDismiss}>
      <Modal style={styles.card}>
        <Modal.Header>
          <Modal.Header.Title nativeID={titleID} numberOfLines={2} style={styles.title}>
            {title}
          </Modal.Header.Title>
          <Modal.Header.Button onPress={onDismiss} />
        </Modal.Header>
        {children}
      </Modal>
    </ContentSheet>
  )
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: { flex: 1 }
})
