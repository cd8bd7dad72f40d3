import { transient } from '@core/container/container'
import type { UserEntity } from '@core/database/UserEntity'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import { map } from 'rxjs'
import { AccountRepository } from './AccountRepository'

@transient(AccountRepository)
export class LoadCurrentUserUseCase extends ObservableUseCase<[], UserEntity | undefined> {
  constructor(private account: AccountRepository) {
    super()
  }

  execute() {
    return this.account.observeCurrentUser().pipe(map(success))
  }

  onException() {}
}
