import { singleton } from '@core/container/container'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { readTokenClaims } from '@core/network/readTokenClaims'
import { map, type Observable } from 'rxjs'

@singleton(AuthTokenRecord)
export class CurrentUserIdRecord {
  constructor(private record: AuthTokenRecord) {}

  /** The signed-in agent's id, as the access token names it. */
  observe(): Observable<string | undefined> {
    return this.observeSignIn().pipe(map(signIn => signIn?.id))
  }

  /** Nothing while nobody is signed in. Not every token names its agent. */
  observeSignIn(): Observable<{ id?: string } | undefined> {
    return this.record.observe().pipe(
      map(signIn => {
        if (!signIn) return undefined
        const { agentId, userId } = readTokenClaims(signIn.accessToken)
        const id = agentId ?? userId
        return id === undefined || id === null ? {} : { id: String(id) }
      })
    )
  }
}
