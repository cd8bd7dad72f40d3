import { singleton } from '@core/container/container'
import type { Observable } from 'rxjs'
import type { Writer } from './entity'
import { NonPersistentDatabase } from './NonPersistentDatabase'
import type { Table } from './Table'
import { UserEntity } from './UserEntity'

/** Stores the account of each user who signed in during this launch. */
@singleton(NonPersistentDatabase)
export class UserDao {
  private readonly users: Table<UserEntity>

  constructor(private database: NonPersistentDatabase) {
    this.users = database.table(UserEntity)
  }

  upsert(key: string, writer: Writer<UserEntity>): Promise<UserEntity> {
    return this.database.write(async write => {
      const user = await this.users.get(key)
      return user ? write.update(UserEntity, user, writer) : write.create(UserEntity, writer)
    })
  }

  observeUser(key: string): Observable<UserEntity> {
    return this.users.observe(key)
  }

  observeUserCount(key: string): Observable<number> {
    return this.users.observeCount({ id: key })
  }

  delete(key: string): Promise<void> {
    return this.database.write(async write => write.remove(UserEntity, await this.users.find(key)))
  }
}
