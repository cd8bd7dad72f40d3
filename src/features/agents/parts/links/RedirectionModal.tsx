import { openExternally } from '@platform/links/outsideLinks'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useLastShown } from '@vimble/foundation/useLastShown'
import { Divider, Text } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { ProgressBar } from '@vimble/packages/shared-features/ProgressBar'
import { startTransition, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { VimbleBottomModalWrapper, type VimbleBottomModalWrapperProps } from '../VimbleBottomModalWrapper'
import { isOwnLink } from './whitelistedDomains'

interface RedirectionModalProps extends Omit<VimbleBottomModalWrapperProps, 'id' | 'children'> {
  text: string
  buttonText: string
  url: string
}

const tickInterval = 30
const tickCount = 100

/** Opens a link. Links to our own sites open immediately, other links after a notice with a countdown. */
export function RedirectionModal({ text, buttonText, url, isVisible, onClosePress, ...rest }: RedirectionModalProps) {
  const t = useAgentsTranslation()
  const [progress, setProgress] = useState(0)
  /** Whether the browser has blocked the new tab. Browsers may allow one only right after a press. */
  const [isBlocked, setBlocked] = useState(false)
  const offersButton = useLastShown(isBlocked, isVisible)
  const needsNotice = isVisible && !isOwnLink(url)

  const open = useEffectEvent(async () => {
    if (await openExternally(url)) onClosePress()
    else setBlocked(true)
  })
  /** Opens a blocked link after a press, when browsers allow it. If this fails, there is no point in trying again. */
  const openBlocked = async () => {
    await openExternally(url)
    onClosePress()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the countdown restarts for each link
  useEffect(() => {
    setBlocked(false)
    if (!isVisible) return
    if (!needsNotice) {
      void open()
      return
    }
    let count = 0
    setProgress(0)
    const countdown = setInterval(() => {
      count += 1
      if (count >= tickCount) {
        clearInterval(countdown)
        void open()
      } else startTransition(() => setProgress(count))
    }, tickInterval)
    return () => clearInterval(countdown)
  }, [isVisible, needsNotice, url])

  return (
    <VimbleBottomModalWrapper
      {...rest}
      id="event-redirection-modal"
      isVisible={needsNotice || (isVisible && isBlocked)}
      onClosePress={onClosePress}
    >
      <View style={styles.column}>
        <Text typography="body/s" testID="redirection-modal-text">
          {offersButton ? t('event_redirection_held') : text}
        </Text>
        {offersButton ? (
          <Button testID="redirection-modal-open-button" onPress={openBlocked}>
            <Button.Text>{t('event_redirection_open')}</Button.Text>
          </Button>
        ) : (
          <ProgressBar percentage={progress} testID="redirection-modal-progress-bar" />
        )}
        <Divider />
        <Button type="secondary" testID="redirection-modal-close-button" onPress={onClosePress}>
          <Button.Text>{buttonText}</Button.Text>
        </Button>
      </View>
    </VimbleBottomModalWrapper>
  )
}

const styles = StyleSheet.create({ column: { gap: 16 } })
