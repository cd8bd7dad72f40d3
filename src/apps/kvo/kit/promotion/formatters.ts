/** Returns a chart tooltip that contains only the value, without the day. */
export const labelTooltip = ({ value }: { value?: number | null }): string => (value ? String(value) : '')

export const dependentAxisTickFormate = (value: number): string => String(value)
