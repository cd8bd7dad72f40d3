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

/** Gives the builder of fills that run from one colour at a shape's top to another at its bottom. */
export const useLinearGradient = () => verticalGradient
