// What other features use of the agent's verification.

export { AgentVerificationSection } from './progress/AgentVerificationSection'
