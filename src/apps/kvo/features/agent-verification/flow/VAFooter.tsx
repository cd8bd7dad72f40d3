/*
 * Draws the bar at the bottom of the flow's pages, with one main button whose text and action the
 * page supplies. The note with the link isn't up to the page: it depends on the step in the store
 * and appears only during the code step. The button's loading state is handled here, so pages pass
 * a flag and needn't block repeated presses themselves.
 */
import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { Spinner, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { VerificationStep } from '../../../base/constants/agentVerification'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { handleLinkPress } from '../../../kit/verified-agent/handleLinkPress'
import { useStore } from '../../../stores/StoreProvider'
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds'

const ids = VERIFIED_AGENTS_VIEWS_IDS.FOOTER

interface VAFooterProps {
  onSubmit: () => void
  /**
   * A text ID, not a finished text: it is translated here for both the button's text and its
   * accessible label.
   */
  footerText: TextId
  disabled: boolean
  /**
   * Independent of `disabled`: a loading button keeps its enabled look but does nothing when
   * pressed.
   */
  showLoading?: boolean
}

export const VAFooter = observer(({ onSubmit, footerText, disabled, showLoading = false }: VAFooterProps) => {
  const { verificationStep } = useStore().agentVerification
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  // Added to the normal padding so that the button stays clear of the system's bottom area. With a
  // spacing of 16 and an inset of 34, the bottom padding is 50.
  const { bottom } = useSafeAreaInsets()
  const onLayout = useFooterLayout()
  // While loading, a spinner replaces the text, so the aria-label keeps the button's name for
  // screen readers and aria-busy tells them that it is working. The link's address is itself a
  // translated text, so it can differ by language.
  return (
    <Surface
      {...injectViewId(ids.CONTAINER)}
      onLayout={onLayout}
      backgroundColor="fill/neutral/secondary"
      borderTopWidth={1}
      style={{ padding: spacing('x4'), paddingBottom: spacing('x4') + bottom, gap: spacing('x3') }}
    >
      {verificationStep === VerificationStep.OtpVerification && (
        <Text testID={ids.INFO_TEXT} typography="body/xs">
          {formatMessage({ id: 'agent_verification_modal.footer.otp.info1' })}
          <Text
            testID={ids.LINK_TEXT}
            role="link"
            typography="body/xs"
            underline
            onPress={() => handleLinkPress(formatMessage({ id: 'agent_verification_modal.footer.lpeph.link' }))}
          >
            {formatMessage({ id: 'agent_verification_modal.footer.otp.info2' })}
          </Text>
        </Text>
      )}
      <Button
        type="primary"
        testID={ids.BUTTON}
        aria-label={formatMessage({ id: footerText })}
        aria-busy={showLoading}
        disabled={disabled}
        onPress={showLoading ? undefined : onSubmit}
      >
        {showLoading ? (
          <Spinner testID={ids.SPINNER} size="small" color="light" />
        ) : (
          <Button.Text testID={ids.BUTTON_TEXT}>{formatMessage({ id: footerText })}</Button.Text>
        )}
      </Button>
    </Surface>
  )
})
