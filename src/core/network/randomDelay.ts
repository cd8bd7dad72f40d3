/** A random delay in ms, so that the agents' phones don't all send a request at the same moment. */
export const randomDelay = (least: number, most: number): number => least + Math.random() * (most - least)
