import { transient } from '@core/container/container'
import { type AuthToken, AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import { map } from 'rxjs'

@transient(AuthTokenRecord)
export class LoadAuthTokenUseCase extends ObservableUseCase<[], AuthToken | undefined> {
  constructor(private record: AuthTokenRecord) {
    super()
  }

  execute() {
    return this.record.observe().pipe(map(token => success(token)))
  }

  onException() {}
}
