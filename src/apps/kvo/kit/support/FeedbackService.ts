import { agentInsightsUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../../stores/AppState'
import { ErrorReporter } from './ErrorReporter'

interface Feedback {
  comment?: string
  feedbackType: string
  product: string
  module?: string
  inputData?: unknown
  outputData?: unknown
  appStateStore: Pick<AppState, 'locale' | 'userAgent'>
  authStore: { data?: { user?: { agentId?: string | number } } | null }
}

/** Posts an agent's feedback about a product. Create a new instance for each post. */
export class FeedbackService {
  constructor(private feedback: Feedback) {}

  /** Sends the feedback. Resolves to the response or, on failure, to the error. Never rejects. */
  async postFeedback(): Promise<unknown> {
    const { appStateStore, authStore, feedbackType, comment, product, module, inputData, outputData } = this.feedback
    const { locale, userAgent } = appStateStore
    const agentId = authStore.data?.user?.agentId
    try {
      return await NetworkService.post(
        `/feedback?region=${COUNTRY}&locale=${locale}`,
        { data: { agentId, feedbackType, comment, product, module, inputData, outputData } },
        { headers: { 'User-Agent': `feedback ${userAgent}` } },
        agentInsightsUrl(locale),
        'v2'
      )
    } catch (error) {
      if (error !== NO_INTERNET_ERROR) ErrorReporter.captureException(error)
      return error
    }
  }
}
