/*
 * Builds the insights buttons, most of them from one two-axis base. The listing-overview package
 * re-exports everything here, so a new or renamed export changes that package as well.
 */
import { createButtonTertiary } from '../../button/two-axis/createButtonTertiary'
import { createTwoAxisBase } from '../../button/two-axis/createTwoAxisBase'
import { createTwoAxisButton } from '../../button/two-axis/createTwoAxisButton'
import { createTwoAxisIconButtons } from '../../button/two-axis/createTwoAxisIconButtons'
import { packages } from '../table'

export { getTextColor } from '../../button/two-axis/surfaceColors'

const base = createTwoAxisBase(packages.insights)

export const Button = createTwoAxisButton(base)
export const { IconButton, RoundButton } = createTwoAxisIconButtons(base, {
  themedCorners: true,
  roundButtonType: 'secondary'
})
/**
 * Takes the package itself, not the base above.
 */
export const ButtonTertiary = createButtonTertiary(packages.insights)
