import { isEmail } from '@core/forms/isEmail'

export const validateEmail = (text?: string): boolean => !!text && isEmail(text)

export const isEmptyString = (text?: string): boolean => !text?.trim()
