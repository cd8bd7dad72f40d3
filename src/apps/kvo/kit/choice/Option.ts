import type { ImageProps } from 'expo-image'

/** One of several options. Codes are compared strictly: "1" isn't 1. */
export interface Option<Code> {
  code: Code
  description?: string
}

export interface DisablableOption<Code> extends Option<Code> {
  isDisabled?: boolean
}

export interface OptionWithImage<Code> extends DisablableOption<Code> {
  image?: ImageProps['source']
  subDescription?: string
}
