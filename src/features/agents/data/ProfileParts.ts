import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'
import { isLooselyEqual } from '@core/network/mergeChanges'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import { mergeWithLatest, type UnconfirmedSave } from '@core/network/unconfirmedSave'
import type { AgentProfileRepository } from './AgentProfileRepository'
import type { Id } from './ids'
import type { ProfileFields } from './ProfileRecord'
import { runBeforeSending } from './runBeforeSending'

/** Returns the properties of `record` whose names also occur in `names`. */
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

/**
 * Converts a list of IDs to an object with one property per ID, so that two lists can be merged like objects. Skips
 * empty IDs, because an area may have no code.
 */
const byId = (ids: readonly Id[] = []): Record<string, Id> =>
  Object.fromEntries(ids.filter(Boolean).map(id => [`id ${id}`, id]))

/** Changes whose responses were lost, by part of the profile. Removed once the profile has been loaded again. */
export type UnconfirmedParts = Map<string, readonly Pick<UnconfirmedSave<unknown, object>, 'read' | 'typed'>[]>

/** Saves the parts of a profile that the service only accepts as a whole, such as lists. */
export class ProfileParts {
  constructor(
    private profiles: Pick<AgentProfileRepository, 'fetchAgentProfile' | 'refreshAgentProfile'>,
    private unconfirmed: UnconfirmedParts
  ) {}

  /** Sends a change. If the response is lost, checks in the profile whether the change has arrived. */
  sendAndVerify<T>(send: () => Promise<T>, isDone: (profile: ProfileFields) => boolean): Promise<T | undefined> {
    const { profiles } = this
    return sendChangeOrThrow({
      send,
      isDone: async () => isDone(await profiles.fetchAgentProfile()) && profiles.refreshAgentProfile()
    })
  }

  /**
   * Merges the edited part of the profile with the latest version, so that changes made elsewhere are kept, and sends
   * the result. `original` is the part when the agent started editing.
   */
  async send<P extends object, T>(
    name: string,
    edited: P,
    original: P | undefined,
    read: (profile: ProfileFields) => P,
    send: (merged: P) => Promise<T>
  ): Promise<T | undefined> {
    const earlier = this.unconfirmed.get(name) ?? []
    const current = original && read(await runBeforeSending(() => this.profiles.fetchAgentProfile()))
    const merged = original && current ? (mergeWithLatest<object>(original, edited, current, earlier) as P) : edited
    try {
      const response = await this.sendAndVerify(
        () => send(merged),
        profile => isLooselyEqual(read(profile), merged)
      )
      this.unconfirmed.delete(name)
      return response
    } catch (error) {
      if (mayHaveSucceeded(error)) this.unconfirmed.set(name, [...earlier, { read: original ?? {}, typed: edited }])
      throw error
    }
  }

  sendList<I extends Id, T>(
    name: keyof typeof idsOf,
    edited: readonly I[],
    original: readonly I[] | undefined,
    send: (ids: I[]) => Promise<T>,
    maxItems?: number
  ): Promise<T | undefined> {
    const read = (profile: ProfileFields) => byId(idsOf[name](profile))
    return this.send(name, byId(edited), original && byId(original), read, merged => {
      const ids = Object.values(merged).filter(id => id !== undefined) as I[]
      // Put the agent's own selection first, because `maxItems` may cut off the end of the list.
      return send(
        [...edited.filter(id => ids.includes(id)), ...ids.filter(id => !edited.includes(id))].slice(0, maxItems)
      )
    })
  }
}
