import { useState } from 'react'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import { Button } from '../packages/core/Button'
import * as kelvaro from '../packages/kelvaro/Modal'
import * as listingCreation from '../packages/listing-creation/Modal'
import * as listingOverview from '../packages/listing-overview/Modal'
import * as sharedFeatures from '../packages/shared-features/Modal'

const packages = { listingCreation, sharedFeatures, listingOverview, kelvaro }

export default examples('Modal', packages, ({ Modal }) => ({
  'In its place': () => {
    const [isOpen, setOpen] = useState(true)
    if (!isOpen) return <Text>Closed</Text>
    return (
      <Modal>
        <Modal.Header>
          <Modal.Header.Title>Reorder your photos</Modal.Header.Title>
          <Modal.Header.Button onPress={() => setOpen(false)} />
        </Modal.Header>
        <Modal.Body style={{ gap: 16 }}>
          <Text typography="body/s">The first photo is the cover of your listing.</Text>
          <Button size="medium" onPress={() => setOpen(false)}>
            <Button.Text>Got it</Button.Text>
          </Button>
        </Modal.Body>
      </Modal>
    )
  },
  'A long title': (
    <Modal>
      <Modal.Header>
        <Modal.Header.Title>Three of your photos were suspended by our moderators</Modal.Header.Title>
        <Modal.Header.Button />
      </Modal.Header>
      <Modal.Body>
        <Text typography="body/s">They are not shown to buyers.</Text>
      </Modal.Body>
    </Modal>
  ),
  'Only a body, with a border': (
    <Modal borderWidth={1} borderRadius="small">
      <Modal.Body style={{ padding: undefined }}>
        <Text typography="body/s">Flush with the edges of the card</Text>
      </Modal.Body>
    </Modal>
  ),
  'In a window': () => {
    const [isOpen, setOpen] = useState(false)
    return (
      <>
        <Button type="secondary" size="medium" onPress={() => setOpen(true)}>
          <Button.Text>Open</Button.Text>
        </Button>
        {isOpen && (
          <Modal useModal onRequestClose={() => setOpen(false)}>
            <Modal.Header>
              <Modal.Header.Title>Leave this page?</Modal.Header.Title>
              <Modal.Header.Button onPress={() => setOpen(false)} />
            </Modal.Header>
            <Modal.Body>
              <Text typography="body/s">What you have typed is kept as a draft.</Text>
            </Modal.Body>
          </Modal>
        )}
      </>
    )
  }
}))
