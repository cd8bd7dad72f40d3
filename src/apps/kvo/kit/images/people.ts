/**
 * Bundled pictures as asset numbers, ready for an image's `source`.
 */
export const AgentEnquirer: number = require('./pictures/agentEnquirer.svg')
export const Profile: number = require('./pictures/profile.svg')
