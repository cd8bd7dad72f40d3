import { useNavigation, useRoute } from '@react-navigation/native'
import { StatusBar, View } from 'react-native'
import { STATUS } from '../../base/constants/network'
import type { NET_INFO } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { Button } from '../../kit/button/Button'
import { ServerError } from '../../kit/images/illustrations'
import { Text } from '../../kit/text/Text'
import { Colors, useTheme } from '../../kit/theme'
import './netInfoTexts'

/** Offers to retry a request that failed because of the network or the service. */
function Screen() {
  const { netInfo } = useTheme()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { params } = useRoute<ScreenRoute<typeof NET_INFO>>()

  function tryAgain() {
    if (typeof params?.onTryAgain === 'function') params.onTryAgain()
    if (navigation.canGoBack()) navigation.goBack()
  }

  return (
    <View style={netInfo.container}>
      <StatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <ServerError style={netInfo.image} />
      <Text role="heading" type={Text.types.H3} style={netInfo.title}>
        {formatMessage({ id: 'netinfo.heading' })}
      </Text>
      <Text style={netInfo.description}>{formatMessage({ id: 'netinfo.detail' })}</Text>
      <Button
        id="try-again"
        type={Button.types.Bordered}
        size={Button.sizes.Small}
        title={{ name: formatMessage({ id: 'netinfo.btn.try.again' }) }}
        withThrottle
        onPress={tryAgain}
        style={netInfo.button}
      />
    </View>
  )
}

/** `status` lists the HTTP status codes for which stores open this screen. */
export const NetInfoScreen = Object.assign(Screen, { displayName: 'NetInfoScreen', status: STATUS })
