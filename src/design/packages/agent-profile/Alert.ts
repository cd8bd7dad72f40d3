/*
 * Builds the alert and its colour hooks for the agentProfile package.
 */
import { createAlert } from '../../alert/createAlert'
import { packages } from '../table'

export const { Alert, useAlertIconColor, useAlertTextColor } = createAlert(packages.agentProfile)
