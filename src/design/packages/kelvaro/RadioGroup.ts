/*
 * Builds the radio group and its hooks from the kelvaro entry.
 */
import { createRadioGroup } from '../../radio-group/createRadioGroup'
import { packages } from '../table'

export const { RadioGroup, useRadio, useRadioGroup } = createRadioGroup(packages.kelvaro)
