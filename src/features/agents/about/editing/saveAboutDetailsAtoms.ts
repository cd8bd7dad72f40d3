import { createActionAtoms } from '@core/results/createActionAtoms'
import type { AgentProfileChanges } from '@service/marketplace-bff/AgentProfileApi'
import { agentProfileAtom } from '../../state/profileAtoms'
import { UpdateAgentProfileUseCase } from '../aboutUseCases'

export const saveAboutDetailsAtoms = createActionAtoms((invoke, get, change: AgentProfileChanges) =>
  invoke(UpdateAgentProfileUseCase, change, get(agentProfileAtom))
)

export const [setAboutDetailsActionAtom, setAboutDetailsResultAtom] = saveAboutDetailsAtoms
