import type { SellerPitchRecord } from '@core/agent-profile/AgentProfile'
import { transient } from '@core/container/container'
import { HTTPError, NotDoneError } from '@core/network/errors'
import type { ReportException } from '@core/results/ObservableUseCase'
import type { PitchCount } from '@service/agent-ai-products/AgentAiProductsApi'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { beforeSending } from '../data/beforeSending'
import { ProfileUseCase } from '../data/ProfileUseCase'
import { SELLER_PITCH_RACIST_ERROR } from './validateSellerPitch'

export interface GeneratedPitch extends PitchCount {
  pitchData: { output: string }
}

/** A refusal by the service. It isn't reported, because nothing is broken. */
export class PitchRefusedError extends Error {}

const reportBroken = (error: unknown, report: ReportException, extra: Record<string, unknown>) => {
  // A check without a response isn't the app's fault either.
  const isUnanswered = error instanceof NotDoneError && error.cause && !(error.cause instanceof HTTPError)
  if (!(error instanceof PitchRefusedError || isUnanswered)) report(error, extra)
}

@transient(AgentProfileRepository)
export class GetAgentSellerPitchCountUseCase extends ProfileUseCase<[agentId: string], PitchCount> {
  protected run(agentId: string) {
    return this.profiles.getSellerPitchCount(agentId)
  }

  override onException(error: unknown, report: ReportException, agentId: string) {
    report(error, { agentId })
  }
}

/** Uses up one of the agent's attempts. */
@transient(AgentProfileRepository)
export class GetAgentSellerPitchGeneratedTextUseCase extends ProfileUseCase<[agentId: string], GeneratedPitch> {
  protected async run(agentId: string) {
    const { error, pitchData, remainingPitchCount, isLimitReached } = await this.profiles.getGeneratedPitchText(agentId)
    const output = pitchData?.output?.trim()
    if (error?.trim() || !output) throw new PitchRefusedError(error?.trim() || 'Failed to generate seller pitch')
    return { remainingPitchCount, isLimitReached, pitchData: { output } }
  }

  override onException(error: unknown, report: ReportException, agentId: string) {
    reportBroken(error, report, { agentId })
  }
}

@transient(AgentProfileRepository)
export class UpdateAgentSellerPitchUseCase extends ProfileUseCase<[Partial<SellerPitchRecord>], void> {
  protected async run(pitch: Partial<SellerPitchRecord>) {
    const text = pitch.sellerProfileText?.trim()
    const isRacist = () => this.profiles.checkRacistWord('seller-pitch', text!)
    if (text && (await beforeSending(isRacist))) throw new PitchRefusedError(SELLER_PITCH_RACIST_ERROR)
    await this.profiles.updateAgentSellerPitch(pitch)
  }

  override onException(error: unknown, report: ReportException, data: Partial<SellerPitchRecord>) {
    reportBroken(error, report, { data })
  }
}
