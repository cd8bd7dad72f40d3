import { transient } from '@core/container/container'
import { createActionAtoms } from '@core/results/createActionAtoms'
import type { UserData } from '@service/bff/BffApi'
import type { AccountManager } from '@service/billing-selfserve/BillingSelfserveApi'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { ProfileUseCase } from '../data/ProfileUseCase'

@transient(AgentProfileRepository)
export class GetUserDataUseCase extends ProfileUseCase<[], UserData> {
  protected run() {
    return this.profiles.fetchUserData()
  }
}

@transient(AgentProfileRepository)
export class GetAccountManagerUseCase extends ProfileUseCase<[{ umstId: string }], AccountManager> {
  protected run(query: { umstId: string }) {
    return this.profiles.fetchAccountManager(query)
  }
}

export const [getUserDataActionAtom, getUserDataResultAtom, resetUserDataAtom] = createActionAtoms(invoke =>
  invoke(GetUserDataUseCase)
)

export const [getAccountManagerActionAtom, getAccountManagerResultAtom, resetAccountManagerAtom] = createActionAtoms(
  (invoke, _get, query: { umstId: string }) => invoke(GetAccountManagerUseCase, query)
)
