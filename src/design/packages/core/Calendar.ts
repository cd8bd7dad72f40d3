/*
 * Builds the core calendar around the text field of shared-features.
 */
import { createCalendar } from '../../calendar/createCalendar'
import * as family from '../shared-features/TextField'
import { packages } from '../table'

export const Calendar = createCalendar(packages.core, family)
