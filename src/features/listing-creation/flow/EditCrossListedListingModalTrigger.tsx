import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { Modal } from '@vimble/packages/listing-creation/Modal'
import { useState } from 'react'
import { useAtomProperty } from '../fields/useAtomProperty'
import { useTexts } from '../texts/useTexts'
import { editCrossListedListingModalAtom } from './listingAtoms'

function EditCrossListedListingModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const t = useTexts()
  const gap = useVimble().spacing('x3')
  const market = useAtomProperty(editCrossListedListingModalAtom, 'market')
  if (!isVisible) return null
  return (
    <Modal useModal onRequestClose={onClose}>
      <Modal.Header>
        <Modal.Header.Title>{t('editCrossListedListingModal_title', { market })}</Modal.Header.Title>
        <Modal.Header.Button onPress={onClose} />
      </Modal.Header>
      <Modal.Body style={{ gap }}>
        <Text typography="body/s" color="text/active/secondary">
          {t('editCrossListedListingModal_description', { market })}
        </Text>
        <Button onPress={onClose}>
          <Button.Text>{t('editCrossListedListingModal_primaryButton')}</Button.Text>
        </Button>
      </Modal.Body>
    </Modal>
  )
}

/** Tells the agent once that the listing is also on another marketplace. */
export function EditCrossListedListingModalTrigger() {
  const shouldShowModal = useAtomProperty(editCrossListedListingModalAtom, 'shouldShowModal')
  const [isRead, setRead] = useState(false)
  return <EditCrossListedListingModal isVisible={shouldShowModal && !isRead} onClose={() => setRead(true)} />
}
