import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { CardContentLoader } from '../../../kit/insights/CardContentLoader'
import { useStore } from '../../../stores/StoreProvider'
import type { Piece } from '../data/UnitInsightsData'

interface CardStateProps {
  /** Data that the card needs. */
  pieces: readonly Piece[]
  /** Rendered once all data has loaded. */
  children: ReactNode
}

/** Shows a loader or an error until a card's data has loaded. */
export const CardState = observer(({ pieces, children }: CardStateProps) => {
  const { unitInsightsData } = useStore()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const states = pieces.map(unitInsightsData.stateOf)
  if (states.includes('failed'))
    return (
      <View style={{ alignItems: 'flex-start', gap: spacing('x2') }}>
        <Text typography="body/xs">{formatMessage({ id: 'unit_insights.card.failure' })}</Text>
        <Button type="secondary" onPress={unitInsightsData.tryAgain}>
          <Button.Text>{formatMessage({ id: 'unit_insights.card.try_again' })}</Button.Text>
        </Button>
      </View>
    )
  return states.includes('loading') ? <CardContentLoader /> : children
})
