/*
 * Shows one banner for a licence with an obstacle: the reason at first, then a confirmation once
 * the store holds a response to the appeal.
 */
import { Banner } from '@vimble/packages/kelvaro/Banner'
import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { type Obstacle, obstacleTexts } from './obstacle'

/** Explains why no code can be sent for the licence, and what the agent can do instead. */
export const WarningSection = observer(({ obstacle }: { obstacle: Obstacle }) => {
  const { auth, agentVerification } = useStore()
  const { formatMessage } = useLocalize()
  // Checked first, so after an appeal the obstacle no longer affects the banner.
  if (agentVerification.appealResponse) {
    const email = auth.data?.user.email ?? ''
    return (
      <Banner
        testID="license-appeal-sent"
        variant="success"
        title={formatMessage({ id: 'agent_verification_modal.appeal.sent' })}
        body={formatMessage({ id: 'agent_verification_modal.appeal.sent_description' }, { email })}
      />
    )
  }
  // An obstacle may have a title only. `body &&` then passes the missing value on instead of
  // asking formatMessage for a text without an ID.
  const { title, body } = obstacleTexts[obstacle]
  return (
    <Banner
      testID="license-warning"
      variant="warning"
      title={formatMessage({ id: title })}
      body={body && formatMessage({ id: body })}
    />
  )
})
