import { singleton } from '@core/container/container'
import type { Observable } from 'rxjs'
import { numericId } from '../network/numericId'
import { AgentProfileEntity } from './AgentProfileEntity'
import { NonPersistentDatabase } from './NonPersistentDatabase'
import type { Table } from './Table'

/** Stores the signed-in agent's profile, as last received from the server. */
@singleton(NonPersistentDatabase)
export class AgentProfileDao {
  private readonly profiles: Table<AgentProfileEntity>

  constructor(private database: NonPersistentDatabase) {
    this.profiles = database.table(AgentProfileEntity)
  }

  /** Stores the given fields. Missing ones keep their stored values, unless the profile belongs to another agent. */
  upsertAgentProfile({ agentId, ...fields }: Partial<AgentProfileEntity>): Promise<void> {
    const profile: Partial<AgentProfileEntity> = agentId ? { ...fields, agentId: numericId(agentId) } : fields
    return this.database.write(async write => {
      const [stored] = await this.profiles.fetch()
      const isAnotherAgent =
        stored && profile.agentId && String(profile.agentId) !== String(stored.agentId ?? profile.agentId)
      if (stored && !isAnotherAgent) {
        await write.update(AgentProfileEntity, stored, record => Object.assign(record, profile))
        return
      }
      await write.create(AgentProfileEntity, record => {
        Object.assign(record, profile)
        record.id = profile.agentId ? String(profile.agentId) : ''
      })
      if (stored) await write.remove(AgentProfileEntity, stored)
    })
  }

  get(key: string): Promise<AgentProfileEntity> {
    return this.profiles.find(key)
  }

  observeAgentProfile(key: string): Observable<AgentProfileEntity> {
    return this.profiles.observe(key)
  }
}
