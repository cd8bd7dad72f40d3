// Exports the parts of the agent verification that other features use.

export { AgentVerificationSection } from './progress/AgentVerificationSection'
