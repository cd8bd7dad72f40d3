/*
 * Builds the core buttons from one shared two-axis base. The agent-profile package re-exports
 * them, so changes here show there too.
 */
import { createTwoAxisBase } from '../../button/two-axis/createTwoAxisBase'
import { createTwoAxisButton } from '../../button/two-axis/createTwoAxisButton'
import { createTwoAxisIconButtons } from '../../button/two-axis/createTwoAxisIconButtons'
import { packages } from '../table'

const base = createTwoAxisBase(packages.core)

export const Button = createTwoAxisButton(base)
export const { IconButton, RoundButton } = createTwoAxisIconButtons(base)
