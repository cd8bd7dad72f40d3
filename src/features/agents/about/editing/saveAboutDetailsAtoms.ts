import { atomsOnRequest } from '@core/results/atomsOnRequest'
import type { AgentProfileChanges } from '@service/marketplace-bff/AgentProfileApi'
import { UpdateAgentProfileUseCase } from '../aboutUseCases'

export const saveAboutDetailsAtoms = atomsOnRequest((invoke, _get, change: AgentProfileChanges) =>
  invoke(UpdateAgentProfileUseCase, change)
)

export const [setAboutDetailsActionAtom, setAboutDetailsResultAtom] = saveAboutDetailsAtoms
