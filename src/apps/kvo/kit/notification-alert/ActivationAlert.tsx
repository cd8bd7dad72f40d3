import { observer } from 'mobx-react-lite'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { isSG } from '../../base/constants/build'
import { useLocalize } from '../../base/contexts/useLocalize'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { useSuccessAlertInterval } from '../hooks/useSuccessAlertInterval'
import { VimbleNotificationAlert } from './VimbleNotificationAlert'

/** Confirms to agents in Singapore that a listing is live. */
export const ActivationAlert = observer(({ style }: { style: StyleProp<ViewStyle> }) => {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()
  useSuccessAlertInterval()
  if (!isSG || !appState.showNotificationAlert) return null
  return (
    <View role="status" style={style}>
      <VimbleNotificationAlert
        type="success"
        title={formatMessage({ id: 'listings.published_title' })}
        caption={formatMessage({ id: 'listings.published' })}
        onClose={() => change(appState, { showNotificationAlert: false })}
      />
    </View>
  )
})
