import { BuildProfile } from '@platform/build/BuildProfile'

type NumberText = string | null | undefined

const finite = (number: number) => (Number.isFinite(number) ? number : undefined)

/** Parses the digits at the start of a string. Returns undefined if there are none. */
export const wholeNumber = (text: NumberText) => finite(Number.parseInt(/^[0-9]+/.exec(text ?? '')?.[0] ?? '', 10))

export const decimalNumber = (text: NumberText) => finite(Number.parseFloat(text ?? ''))

/** Whether sizes can have decimals, such as 32.5 square metres in Thailand. */
export const hasFractionalSizes = (profile: BuildProfile) => profile === BuildProfile.Thailand

export const sizeNumber = (text: NumberText, profile: BuildProfile) =>
  hasFractionalSizes(profile) ? decimalNumber(text) : wholeNumber(text)
