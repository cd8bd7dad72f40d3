/*
 * Builds the listingCreation buttons from one single-axis base. The package's bottom shelf,
 * popover and custom modal use them, so changes reach those too.
 */
import { createSingleAxisBase } from '../../button/single-axis/createSingleAxisBase'
import { createSingleAxisButton } from '../../button/single-axis/createSingleAxisButton'
import { createSingleAxisIconButtons } from '../../button/single-axis/createSingleAxisIconButtons'
import { packages } from '../table'

const base = createSingleAxisBase(packages.listingCreation)

export const Button = createSingleAxisButton(base)
export const { IconButton, RoundButton } = createSingleAxisIconButtons(base)
