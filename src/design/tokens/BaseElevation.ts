import { Palette } from './Palette'

export interface Shadow {
  offset: { x: number; y: number }
  color: string
  alpha: number
  blur: number
}

const shadow = (alpha: number, y: number): Shadow => ({
  offset: { x: 0, y },
  color: Palette.gray[70],
  alpha,
  blur: Math.abs(y) * 2
})

const softness = (alpha: number) => ({
  down: { large: shadow(alpha, 8), medium: shadow(alpha, 4), small: shadow(alpha, 2) },
  up: { large: shadow(alpha, -8), medium: shadow(alpha, -4), small: shadow(alpha, -2) }
})

export const BaseElevation = { soft: softness(0.12), hard: softness(0.2) }
