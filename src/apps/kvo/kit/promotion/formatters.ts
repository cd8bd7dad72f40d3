/** For charts whose values need no day. */
export const labelTooltip = ({ value }: { value?: number | null }): string => (value ? String(value) : '')

export const dependentAxisTickFormate = (value: number): string => String(value)
