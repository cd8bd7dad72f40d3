import { examples } from '@vimble/catalogue/Examples'
import { View } from 'react-native'
import { Sample } from '../examples/Sample'
import { spotlightPhone, zephraPhone } from '../images/listingPreviews'
import { Deck } from './Deck'
import { ImageCarousal } from './ImageCarousal'

const page = { title: 'common.hello', description: 'common.unexpected_error' } as const

export default examples('Kit: deck', { kelvaro: { Deck } }, ({ Deck }) => ({
  Pictures: (
    <Sample>
      <ImageCarousal media={[spotlightPhone, zephraPhone]} />
      <ImageCarousal media={[spotlightPhone]} />
    </Sample>
  ),
  Introduction: (
    <Sample>
      <View style={{ height: 640 }}>
        <Deck
          id="deck"
          pages={[
            { ...page, id: '1', foreground: spotlightPhone, cta: 'common.next' },
            { ...page, id: '2', foreground: zephraPhone, cta: 'common.done' }
          ]}
          onEnd={() => {}}
        />
      </View>
    </Sample>
  )
}))
