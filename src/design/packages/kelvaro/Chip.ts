/*
 * Builds the chip, ChipComponent and hook from the kelvaro entry.
 */
import { createChip } from '../../chip/createChip'
import { packages } from '../table'

export const { Chip, ChipComponent, useChip } = createChip(packages.kelvaro)
