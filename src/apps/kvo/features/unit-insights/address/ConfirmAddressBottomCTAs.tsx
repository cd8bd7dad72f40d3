import { injectViewId } from '@platform/react/injectViewId'
import { Button } from '@vimble/packages/kelvaro/Button'
import { useLocalize } from '../../../base/contexts/useLocalize'

interface ConfirmAddressBottomCTAsProps {
  disablePrimaryBtn?: boolean
  onUnitInsightsPress: () => void
}

export function ConfirmAddressBottomCTAs({
  disablePrimaryBtn = false,
  onUnitInsightsPress
}: ConfirmAddressBottomCTAsProps) {
  const { formatMessage } = useLocalize()
  return (
    <Button {...injectViewId('view-unit-insights')} disabled={disablePrimaryBtn} onPress={onUnitInsightsPress}>
      <Button.Text>
        {formatMessage({ id: 'unit_insights.confirm_address_screen.button.view_unit_insights' })}
      </Button.Text>
    </Button>
  )
}
