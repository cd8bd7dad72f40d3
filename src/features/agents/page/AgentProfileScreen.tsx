import { AgentProfile } from './AgentProfile'

export const AgentProfileScreen = () => <AgentProfile />
