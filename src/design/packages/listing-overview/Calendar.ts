/*
 * Builds the listingOverview calendar on this package's text field, with input enabled.
 */
import { createCalendar } from '../../calendar/createCalendar'
import { packages } from '../table'
import * as family from './TextField'

export const Calendar = createCalendar(packages.listingOverview, family, { hasInput: true })
