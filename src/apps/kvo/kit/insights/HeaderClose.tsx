import { useNavigation } from '@react-navigation/native'
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { useVimble } from '@vimble/packages/kelvaro'
import { RoundButton } from '@vimble/packages/kelvaro/Button'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { StyleType, useStyles } from './useStyles'

/** Close button in the header of the listing performance screen. */
export function HeaderClose() {
  const { goBack } = useNavigation()
  const { formatMessage } = useLocalize()
  const size = useVimble().spacing('x6')
  const { headerCross, headerIconContainer } = useStyles(StyleType.ListingPerformanceInsights)
  return (
    <View style={headerCross}>
      <RoundButton
        aria-label={formatMessage({ id: 'common.close' })}
        testID="header-close"
        style={headerIconContainer}
        onPress={goBack}
      >
        <CrossedLargeCloseOutline width={size} height={size} />
      </RoundButton>
    </View>
  )
}
