/*
 * Builds the kelvaro buttons from one single-axis base, the icon buttons in their plain form.
 */
import { createPlainIconButtons } from '../../button/single-axis/createPlainIconButtons'
import { createSingleAxisBase } from '../../button/single-axis/createSingleAxisBase'
import { createSingleAxisButton } from '../../button/single-axis/createSingleAxisButton'
import type { SingleAxisType } from '../../button/single-axis/typeStyles'
import { packages } from '../table'

const base = createSingleAxisBase(packages.kelvaro)

/**
 * Leaves "link" out of the types that the button is created with, and makes it round.
 */
export const Button = createSingleAxisButton<Exclude<SingleAxisType, 'link'>>(base, { round: true })
export const { IconButton, RoundButton } = createPlainIconButtons(base)
