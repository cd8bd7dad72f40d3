const verticalGradient = (color: string, color2: string) => ({
  type: 'linear' as const,
  x: 0,
  y: 0,
  x2: 0,
  y2: 1,
  colorStops: [
    { offset: 0, color },
    { offset: 1, color: color2 }
  ]
})

/** Returns a function that creates a vertical gradient, from its top to its bottom colour. */
export const useLinearGradient = () => verticalGradient
