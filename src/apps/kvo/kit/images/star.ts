import type { DrawingProps } from '@vimble/drawing/DrawingProps'

/** Path of a star on a 10 by 10 grid. */
export const STAR =
  'M4.64 0.64Q5 -0.1 5.36 0.64L6.62 3.28L9.51 3.66Q10.33 3.77 9.73 4.34L7.62 6.35L8.14 9.22Q8.29 10.03 7.57 9.64L5 8.25L2.43 9.64Q1.71 10.03 1.86 9.22L2.38 6.35L0.27 4.34Q-0.33 3.77 0.49 3.66L3.38 3.28z'

export interface StarProps extends Omit<DrawingProps, 'width' | 'height'> {
  /** Size of the box. The star itself isn't scaled. */
  size?: number
}
