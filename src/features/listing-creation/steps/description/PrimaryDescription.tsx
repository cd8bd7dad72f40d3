import { useVimble } from '@vimble/packages/listing-creation'
import { useState } from 'react'
import { View } from 'react-native'
import { AIVideoNoteModal } from './AIVideoNoteModal'
import { DescriptionInput } from './DescriptionInput'
import { Disclaimer } from './Disclaimer'

export function PrimaryDescription() {
  const [isVideoExplained, explainVideo] = useState(false)
  return (
    <View style={{ marginBottom: useVimble().spacing('x6') }}>
      <DescriptionInput />
      <AIVideoNoteModal isVisible={isVideoExplained} toggle={explainVideo} />
      <Disclaimer />
    </View>
  )
}
