import { injectViewId } from '@platform/react/injectViewId'
import { Ai3StarsSparklesFill } from '@vimble/icons/Ai3StarsSparklesFill'
import { Icon } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { EventsActions } from '../store/actions'
import { PriceInsightsStatus } from '../store/states'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'

interface PriceInsightsButtonProps {
  onPress: (fromButton: boolean, price: number | null) => void
  price: number | null
  status: PriceInsightsStatus
}

export function PriceInsightsButton({ onPress, price, status }: PriceInsightsButtonProps) {
  const store = useLcv3Store()
  const { formatMessage } = useLocalize()
  const hasInsights = useLcv3Selector(({ priceInsights }) => priceInsights.insights !== null)
  const isProcessing = status === PriceInsightsStatus.Processing

  function press() {
    const value = store.events.priceInsightsClicks + 1
    store.eventsDispatch({
      type: EventsActions.UpdateEventProperty,
      payload: { key: 'events.priceInsightsClicks', value }
    })
    onPress(true, price)
  }
  return (
    <Button {...injectViewId('price-insights-button')} type="secondary" disabled={isProcessing} onPress={press}>
      <Button.Icon>
        <Icon
          icon={Ai3StarsSparklesFill}
          width={16}
          height={16}
          color={isProcessing ? 'icon/inactive/primary' : 'icon/active/primary'}
        />
      </Button.Icon>
      <Button.Text>
        {formatMessage({ id: hasInsights ? 'price_insights.button.update' : 'price_insights.button.get' })}
      </Button.Text>
    </Button>
  )
}
