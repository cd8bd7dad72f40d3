import { atomsOnRequest } from '@core/results/atomsOnRequest'
import type { AgentProfileChanges } from '@service/marketplace-bff/AgentProfileApi'
import { agentProfileAtom } from '../../state/profileAtoms'
import { UpdateAgentProfileUseCase } from '../aboutUseCases'

export const saveAboutDetailsAtoms = atomsOnRequest((invoke, get, change: AgentProfileChanges) =>
  invoke(UpdateAgentProfileUseCase, change, get(agentProfileAtom))
)

export const [setAboutDetailsActionAtom, setAboutDetailsResultAtom] = saveAboutDetailsAtoms
