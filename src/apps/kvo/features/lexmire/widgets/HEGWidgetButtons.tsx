/*
 * Offers the next step below the list of gains. Subscribers get a link to the full ranking, and
 * others get one to the subscription page, unless self-serve is disabled. Both open through
 * useOpenLinkWithToken, so the agent arrives in Lexmire with the app's token.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { OpenNewLinkOpenLinkBoxArrowFill } from '@vimble/icons/OpenNewLinkOpenLinkBoxArrowFill'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { StyleSheet } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useThrottle } from '../../../kit/press/useThrottle'
import { createUrlSearchParamsString, homeEquityGainModuleSearchParams } from '../sign-in/searchParams'
import { useOpenLinkWithToken } from '../sign-in/useOpenLinkWithToken'

interface HEGWidgetButtonsProps {
  isSubscribed: boolean
  isSelfServeDisabled: boolean
}

export function HEGWidgetButtons({ isSubscribed, isSelfServeDisabled }: HEGWidgetButtonsProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { openLinkWithToken } = useOpenLinkWithToken()
  const throttle = useThrottle()
  // This path has a query of its own. It can be passed on as it is, since openLinkWithToken
  // encodes the whole path.
  const subscribePage = `/select-module?${createUrlSearchParamsString(homeEquityGainModuleSearchParams)}`
  // The two conditions exclude each other, so at most one button shows. For an agent without the
  // module and with self-serve disabled, only the row with its top border is left.
  return (
    <Surface
      {...injectViewId('lexmire-heg-widget-buttons')}
      borderTopWidth={1}
      borderColor="border/active/secondary"
      style={[styles.row, { paddingTop: spacing('x3') }]}
    >
      {isSubscribed && (
        <Button small type="secondary" onPress={() => throttle(() => openLinkWithToken('/lexmire/sg/scoutvale'))}>
          <Button.Text>{formatMessage({ id: 'lexmire.see_full_rank_list' })}</Button.Text>
          <Button.Icon>
            <OpenNewLinkOpenLinkBoxArrowFill />
          </Button.Icon>
        </Button>
      )}
      {!isSubscribed && !isSelfServeDisabled && (
        <Button small onPress={() => throttle(() => openLinkWithToken(subscribePage))}>
          <Button.Text>{formatMessage({ id: 'lexmire.subscribe_now' })}</Button.Text>
        </Button>
      )}
    </Surface>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
