import { clip } from '@vimble/animation/clip'
import { Colors } from '../theme/Colors'

const LIFE = 36

/** Three rings that expand from behind the agent's photo. */
export const PulseAnimation = clip(
  [100, 100],
  [0, 84],
  [0, 24, 48].map(start => ({
    shape: 'disc',
    size: [100, 100],
    color: Colors.cinnabar,
    start,
    end: start + LIFE,
    place: [[0, [50, 50, 0]]],
    scale: [
      [start, [50, 50, 100]],
      [start + LIFE, [100, 100, 100]]
    ],
    opacity: [
      [start, [45]],
      [start + LIFE, [0]]
    ]
  }))
)
