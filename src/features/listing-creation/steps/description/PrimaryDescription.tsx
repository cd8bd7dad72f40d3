import { useState } from 'react'
import { AIVideoNoteModal } from './AIVideoNoteModal'
import { DescriptionInput } from './DescriptionInput'
import { Disclaimer } from './Disclaimer'

export function PrimaryDescription() {
  const [isVideoExplained, explainVideo] = useState(false)
  return (
    <>
      <DescriptionInput />
      <AIVideoNoteModal isVisible={isVideoExplained} toggle={explainVideo} />
      <Disclaimer />
    </>
  )
}
