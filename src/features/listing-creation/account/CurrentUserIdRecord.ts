import { singleton } from '@core/container/container'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { agentOf } from '@core/network/agentOf'
import { map, type Observable } from 'rxjs'

@singleton(AuthTokenRecord)
export class CurrentUserIdRecord {
  constructor(private record: AuthTokenRecord) {}

  /** Emits the signed-in agent's ID. If the access token doesn't contain the ID, uses the one stored at sign-in. */
  observe(): Observable<string | undefined> {
    return this.record.observe().pipe(map(signIn => signIn && agentOf(signIn)))
  }
}
