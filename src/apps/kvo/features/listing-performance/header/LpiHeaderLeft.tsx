import { injectViewId } from '@platform/react/injectViewId'
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { useVimble } from '@vimble/packages/kelvaro'
import { RoundButton } from '@vimble/packages/kelvaro/Button'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

export function LpiHeaderLeft({ onPress }: { onPress: () => void }) {
  const size = useVimble().spacing('x6')
  const { formatMessage } = useLocalize()
  const { headerCross, headerIconContainer } = useStyles(StyleType.ListingPerformanceInsights)
  return (
    <View {...injectViewId('close-lpi-cta')} style={headerCross}>
      <RoundButton aria-label={formatMessage({ id: 'common.close' })} style={headerIconContainer} onPress={onPress}>
        <CrossedLargeCloseOutline width={size} height={size} />
      </RoundButton>
    </View>
  )
}
