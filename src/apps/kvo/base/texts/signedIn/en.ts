import { adProducts } from '../en/adProducts'

/** Texts of the kit and the stores that no screen before the sign-in shows. */
export const en = { ...adProducts }
