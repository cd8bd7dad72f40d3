/** For charts whose tooltips don't show the day. */
export const labelTooltip = ({ value }: { value?: number | null }): string => (value ? String(value) : '')

export const dependentAxisTickFormate = (value: number): string => String(value)
