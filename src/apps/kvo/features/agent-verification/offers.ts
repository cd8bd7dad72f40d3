// Parts of the verification that other features use.

export { AgentVerificationSection } from './progress/AgentVerificationSection'
