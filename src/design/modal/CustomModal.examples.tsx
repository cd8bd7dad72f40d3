import { useState } from 'react'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import { Button } from '../packages/core/Button'
import * as shelf from '../packages/listing-creation/BottomShelf'
import * as modal from '../packages/listing-creation/VimbleCustomModal'

const listingCreation = { ...modal, ...shelf }

export default examples('Full-screen modal', { listingCreation }, ({ VimbleCustomModal, BottomShelf }) => ({
  'With a long title': () => {
    const [isVisible, setVisible] = useState(false)
    const hide = () => setVisible(false)
    return (
      <>
        <Button type="secondary" size="medium" onPress={() => setVisible(true)}>
          <Button.Text>Open</Button.Text>
        </Button>
        <VimbleCustomModal visible={isVisible} dataAutomationId="guide">
          <VimbleCustomModal.Header title="วิธีถ่ายรูปและวิดีโอให้ประกาศของคุณน่าสนใจยิ่งขึ้น" onClose={hide} />
          <VimbleCustomModal.Body style={{ padding: 16 }}>
            <Text typography="body/s">What fills the page</Text>
          </VimbleCustomModal.Body>
          <VimbleCustomModal.Footer>
            <BottomShelf primaryLabel="Done" onPressPrimary={hide} />
          </VimbleCustomModal.Footer>
        </VimbleCustomModal>
      </>
    )
  }
}))
