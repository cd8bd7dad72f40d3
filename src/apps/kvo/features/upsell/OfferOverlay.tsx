import { observer } from 'mobx-react-lite'
import { FeedbackOverlay } from '../../kit/modal/FeedbackOverlay'
import { useStore } from '../../stores/StoreProvider'

/** Shows the progress and outcome of the agent's order. */
export const OfferOverlay = observer(() => {
  const { isVisible, message, ...overlay } = useStore().upsellService.overlayState
  return isVisible ? <FeedbackOverlay key={message} text={message} {...overlay} /> : null
})
