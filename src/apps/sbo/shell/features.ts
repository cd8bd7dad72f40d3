import type { Feature } from '../kit/Feature'

/** All features of the signed-in part. */
export const features: Feature[] = []
