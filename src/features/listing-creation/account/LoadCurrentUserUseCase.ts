import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import { map } from 'rxjs'
import { AccountRepository } from './AccountRepository'

type User = ReturnType<AccountRepository['observeCurrentUser']> extends import('rxjs').Observable<infer U> ? U : never

@transient(AccountRepository)
export class LoadCurrentUserUseCase extends ObservableUseCase<[], User> {
  constructor(private account: AccountRepository) {
    super()
  }

  execute() {
    return this.account.observeCurrentUser().pipe(map(success))
  }

  onException() {}
}
