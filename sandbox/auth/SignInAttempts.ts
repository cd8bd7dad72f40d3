import type { Clock } from '../Clock'
import type { Agent, CodeChannel } from '../data/types'

/** The sign-in code in every message that the sandbox sends. */
export const sampleCode = '123456'

const codeLifetime = 300
const maxAttempts = 5
const maxMessages = 5

interface Pending {
  agent: Agent
  channel: CodeChannel
  sent: number
  messages: number
}

export interface Message {
  to: string
  channel: CodeChannel
  text: string
  sent: string
}

export interface Rejection {
  name: 'OTP_EXPIRED' | 'INVALID_GRANT' | 'RATE_LIMIT' | 'ACCOUNT_LOCKOUT'
  failedCount: number
}

/** Keeps track of sign-ins that wait for a code, and of failed attempts. */
export class SignInAttempts {
  readonly messages: Message[] = []
  private pending = new Map<string, Pending>()
  private failures = new Map<number, number>()
  private mobileCodes = new Map<string, { recipient: string; ends: number }>()
  private sentMobileCodes = 0
  private verifiedNumbers = new Set<string>()

  constructor(
    private readonly clock: Clock,
    private readonly onMessage: (message: Message) => void
  ) {}

  /** Returns a token for each channel, and sends a sign-in code through the first channel. */
  challenge(agent: Agent): Partial<Record<CodeChannel, { token: string; destination: string }>> {
    const entries = agent.codeChannels.map((channel, index) => {
      const token = `${agent.id}-${channel}-${this.clock.now()}`
      const pending: Pending = { agent, channel, sent: this.clock.now(), messages: 0 }
      this.pending.set(token, pending)
      if (index === 0) this.deliver(pending)
      return [channel, { token, destination: destinationOf(agent, channel) }]
    })
    return Object.fromEntries(entries)
  }

  resend(token: string): Rejection | undefined {
    const pending = this.pending.get(token)
    if (!pending) return { name: 'OTP_EXPIRED', failedCount: 0 }
    if (pending.messages >= maxMessages) return { name: 'RATE_LIMIT', failedCount: this.failureCount(pending.agent) }
    this.deliver(pending)
    return undefined
  }

  verify(token: string, code: string): Agent | Rejection {
    const pending = this.pending.get(token)
    if (!pending) return { name: 'OTP_EXPIRED', failedCount: 0 }
    const { agent } = pending
    if (this.isLocked(agent)) return { name: 'ACCOUNT_LOCKOUT', failedCount: this.failureCount(agent) }
    if (this.clock.now() - pending.sent > codeLifetime * 1000)
      return { name: 'OTP_EXPIRED', failedCount: this.failureCount(agent) }
    if (code !== sampleCode) {
      const failedCount = this.fail(agent)
      // From the third failed attempt, the app warns how many attempts are left.
      return { name: failedCount > 2 ? 'ACCOUNT_LOCKOUT' : 'INVALID_GRANT', failedCount }
    }
    this.succeed(agent)
    for (const [other, { agent: owner }] of this.pending) if (owner === agent) this.pending.delete(other)
    return agent
  }

  /** Resets the failed attempts after a successful sign-in. */
  succeed = (agent: Agent) => void this.failures.delete(agent.id)

  fail(agent: Agent): number {
    const count = this.failureCount(agent) + 1
    this.failures.set(agent.id, count)
    return count
  }

  failureCount = (agent: Agent): number => (agent.isLocked ? maxAttempts : (this.failures.get(agent.id) ?? 0))

  isLocked = (agent: Agent): boolean => this.failureCount(agent) >= maxAttempts

  /** Sends a code to verify a mobile number. `life` is in seconds. Returns the ID of the code. */
  sendMobileCode(recipient: string, life: number): string {
    const id = `otp-${++this.sentMobileCodes}`
    this.mobileCodes.set(id, { recipient, ends: this.clock.now() + life * 1000 })
    this.send(recipient, 'sms')
    return id
  }

  verifyMobileCode(id: string, code: string): 'right' | 'wrong' | 'expired' {
    const sent = this.mobileCodes.get(id)
    if (!sent || sent.ends < this.clock.now()) return 'expired'
    if (code !== sampleCode) return 'wrong'
    this.mobileCodes.delete(id)
    this.verifiedNumbers.add(sent.recipient)
    return 'right'
  }

  /** Returns whether a mobile number has been verified. `number` only contains digits. */
  isNumberVerified = (number: string): boolean => this.verifiedNumbers.has(number)

  private deliver(pending: Pending) {
    pending.sent = this.clock.now()
    pending.messages += 1
    this.send(destinationOf(pending.agent, pending.channel), pending.channel)
  }

  /** Sends an e-mail that contains only the given text, without a sign-in code. */
  sendEmail(to: string, text: string) {
    this.send(to, 'email', text)
  }

  private send(to: string, channel: CodeChannel, text = `Your Dorvelle code is ${sampleCode}`) {
    const message = { to, channel, text, sent: this.clock.date().toISOString() }
    this.messages.push(message)
    this.onMessage(message)
  }
}

const destinationOf = (agent: Agent, channel: CodeChannel) => (channel === 'email' ? agent.email : agent.phone)
