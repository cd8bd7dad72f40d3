import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'
import { isLooselyEqual } from '@core/network/mergeChanges'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import { mergeWithLatest, type UnconfirmedSave } from '@core/network/unconfirmedSave'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { beforeSending } from './beforeSending'
import type { Id } from './ids'
import type { ProfileFields } from './ProfileRecord'

/** Returns those properties of `record` that `names` has, too. */
export const pick = <T extends object>(names: T, record: object): T =>
  Object.fromEntries(Object.keys(names).map(name => [name, (record as Record<string, unknown>)[name]])) as T

export const idsOf = {
  skills: ({ agentSkills }: ProfileFields) => agentSkills?.map(({ skillsId }) => skillsId),
  specialisations: ({ services }: ProfileFields) => services?.map(({ id }) => id),
  languages: ({ agentLanguages }: ProfileFields) => agentLanguages?.map(({ languageId }) => languageId),
  regions: ({ operatesIn }: ProfileFields) => operatesIn?.regions?.map(({ code }) => code),
  hdbEstates: ({ operatesIn }: ProfileFields) => operatesIn?.hdbEstates?.map(({ code }) => code),
  highlightedListings: ({ highlightedListings }: ProfileFields) => highlightedListings?.map(({ id }) => id)
}

/** Makes each ID a property, so that lists can be merged. An area may have no code. */
const ticks = (ids: readonly Id[] = []): Record<string, Id> =>
  Object.fromEntries(ids.filter(Boolean).map(id => [`id ${id}`, id]))

/** By part of the profile: changes sent since it was loaded that may not have arrived. */
export type UnansweredParts = Map<string, readonly Pick<UnconfirmedSave<unknown, object>, 'read' | 'typed'>[]>

/** Saves parts that the service only accepts as a whole, such as lists. */
export class ProfileParts {
  constructor(
    private profiles: Pick<AgentProfileRepository, 'fetchAgentProfile' | 'refreshAgentProfile'>,
    private unanswered: UnansweredParts
  ) {}

  /** Sends a change. If the response is lost, checks in the profile whether the change has arrived. */
  lookAfter<T>(send: () => Promise<T>, isDone: (profile: ProfileFields) => boolean): Promise<T | undefined> {
    const { profiles } = this
    return sendChangeOrThrow({
      send,
      isDone: async () => isDone(await profiles.fetchAgentProfile()) && profiles.refreshAgentProfile()
    })
  }

  /** Loads the part before saving it, to keep what was changed elsewhere since the agent has `seen` it. */
  async send<P extends object, T>(
    name: string,
    own: P,
    seen: P | undefined,
    read: (profile: ProfileFields) => P,
    send: (newest: P) => Promise<T>
  ): Promise<T | undefined> {
    const earlier = this.unanswered.get(name) ?? []
    const present = seen && read(await beforeSending(() => this.profiles.fetchAgentProfile()))
    const newest = seen && present ? (mergeWithLatest<object>(seen, own, present, earlier) as P) : own
    try {
      const answer = await this.lookAfter(
        () => send(newest),
        profile => isLooselyEqual(read(profile), newest)
      )
      this.unanswered.delete(name)
      return answer
    } catch (error) {
      if (mayHaveSucceeded(error)) this.unanswered.set(name, [...earlier, { read: seen ?? {}, typed: own }])
      throw error
    }
  }

  sendList<I extends Id, T>(
    name: keyof typeof idsOf,
    own: readonly I[],
    seen: readonly I[] | undefined,
    send: (ids: I[]) => Promise<T>,
    most?: number
  ): Promise<T | undefined> {
    const read = (profile: ProfileFields) => ticks(idsOf[name](profile))
    return this.send(name, ticks(own), seen && ticks(seen), read, newest => {
      const ids = Object.values(newest).filter(id => id !== undefined) as I[]
      // The agent's own selection comes first, because the list may be cut off.
      return send([...own.filter(id => ids.includes(id)), ...ids.filter(id => !own.includes(id))].slice(0, most))
    })
  }
}
