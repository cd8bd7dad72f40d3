import { hasMouse } from '@platform/device/hasMouse'
import { injectViewId } from '@platform/react/injectViewId'
import { useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { RecommendedModuleItem } from './RecommendedModuleItem'
import type { RecommendedModule } from './recommendations'
import { Section } from './Section'

interface RecommendedModulesProps {
  recommendedModules: RecommendedModule[]
  onSubscribeMore: () => void
}

/** Width that the current card leaves free, so that its neighbours are partly visible. */
const besideCard = 100

export function RecommendedModules({ recommendedModules, onSubscribeMore }: RecommendedModulesProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const width = useWindowDimensions().width - besideCard
  const isCarousel = recommendedModules.length > 1
  const items = recommendedModules.map(module => (
    <View key={module.id} style={isCarousel && { width, paddingRight: spacing('x3') }}>
      <RecommendedModuleItem recommendedModule={module} isCarousel={isCarousel} />
    </View>
  ))
  return (
    <View {...injectViewId('lexmire-recommended-modules')}>
      <Section title={formatMessage({ id: 'lexmire.recommended_modules' })}>
        {isCarousel ? (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={hasMouse()}
            snapToInterval={width}
            snapToAlignment="center"
            decelerationRate={0}
            style={{ marginHorizontal: -spacing('x4') }}
            contentContainerStyle={{ paddingLeft: spacing('x4') }}
          >
            {items}
          </ScrollView>
        ) : (
          items
        )}
        <Button onPress={onSubscribeMore}>
          <Button.Text>{formatMessage({ id: 'lexmire.subscribe_now' })}</Button.Text>
        </Button>
      </Section>
    </View>
  )
}
