/*
 * Builds the card from the agentProfile entry of the table.
 */
import { createCard } from '../../card/createCard'
import { packages } from '../table'

export const Card = createCard(packages.agentProfile)
