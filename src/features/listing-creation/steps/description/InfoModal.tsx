import { ModalWindow } from '@vimble/modal/ModalWindow'
import { Surface, useVimble } from '@vimble/packages/listing-creation'
import { Modal } from '@vimble/packages/listing-creation/Modal'
import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'

export interface InfoModalProps {
  isVisible: boolean
  toggle: (isVisible: boolean) => void
}

/** A card with an explanation over the dimmed step. A press outside the card closes it. */
export function InfoModal({
  isVisible,
  toggle,
  title,
  children
}: InfoModalProps & { title: string; children: ReactNode }) {
  const { spacing } = useVimble()
  const close = () => toggle(false)
  return (
    <ModalWindow visible={isVisible} animationType="fade" onRequestClose={close}>
      <Surface backgroundColor="fill/overlay" style={[styles.backdrop, { padding: spacing('x4') }]}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID="test-info-modal-backdrop"
          style={StyleSheet.absoluteFill}
          onPress={close}
        />
        <Modal style={styles.card}>
          <Modal.Header>
            <Modal.Header.Title>{title}</Modal.Header.Title>
            <Modal.Header.Button onPress={close} />
          </Modal.Header>
          <ScrollView style={styles.scroll} bounces={false}>
            <Modal.Body style={{ gap: spacing('x3') }}>{children}</Modal.Body>
          </ScrollView>
        </Modal>
      </Surface>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center' },
  card: { flexShrink: 1, overflow: 'hidden' },
  scroll: { flexGrow: 0, flexShrink: 1 }
})
