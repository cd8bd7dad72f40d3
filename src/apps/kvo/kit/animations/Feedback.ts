import { clip, type Point } from '@vimble/animation/clip'

const [width, height]: Point = [360, 640]
const [start, end]: Point = [10, 45]
const colors = ['#E03C31', '#F5A623', '#2D9CDB', '#27AE60', '#9B51E0']
const COUNT = 45

/** Pseudo-random number between -1 and 1 that is the same on every run. */
const pseudoRandom = (index: number, seed: number) => (Math.sin(index * 12.9898 + seed * 78.233) * 43758.5453) % 1

/** Confetti that bursts from the centre and falls. */
export const Feedback = clip(
  [width, height],
  [start, end],
  Array.from({ length: COUNT }, (_, index) => {
    const [aside, up] = [pseudoRandom(index, 1) * width * 0.5, Math.abs(pseudoRandom(index, 2)) * height * 0.4]
    const top = height * 0.45 - up
    return {
      shape: index % 3 === 0 ? 'disc' : 'paper',
      size: index % 3 === 0 ? [8, 8] : [7, 13],
      color: colors[index % colors.length]!,
      start,
      end,
      place: [
        [start, [width / 2, height * 0.5, 0]],
        [start + 14, [width / 2 + aside, top, 0]],
        [end, [width / 2 + aside * 1.15, top + height * 0.35, 0]]
      ],
      turn: [
        [start, [0]],
        [end, [pseudoRandom(index, 3) * 540]]
      ],
      opacity: [
        [start, [100]],
        [end - 10, [100]],
        [end, [0]]
      ]
    }
  })
)
