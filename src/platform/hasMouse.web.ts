/** Whoever has a mouse cannot push a row aside: it shows its bar. */
export const hasMouse = (): boolean => matchMedia('(hover: hover) and (pointer: fine)').matches
