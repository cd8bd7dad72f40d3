/*
 * Builds the progress bar from the kelvaro entry of the table.
 */
import { createProgressBar } from '../../progress-bar/createProgressBar'
import { packages } from '../table'

export const ProgressBar = createProgressBar(packages.kelvaro)
