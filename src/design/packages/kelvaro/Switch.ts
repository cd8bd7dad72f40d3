/*
 * Builds the switch and its hook from the kelvaro table entry.
 */
import { createSwitch } from '../../switch/createSwitch'
import { packages } from '../table'

export const { Switch, useSwitch } = createSwitch(packages.kelvaro)
