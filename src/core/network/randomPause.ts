/** In milliseconds, between these two: what all apps do at the same moment, no service can bear. */
export const randomPause = (least: number, most: number): number => least + Math.random() * (most - least)
