/*
 * Builds the agentProfile text field, handing it this package's BadgeCount.
 */
import { createTextField } from '../../text-field/createTextField'
import { packages } from '../table'
import { BadgeCount } from './Badge'

export const { TextField, useTextField } = createTextField(packages.agentProfile, BadgeCount)
