/** A row that is pushed aside by finger shows no bar. */
export const hasMouse = (): boolean => false
