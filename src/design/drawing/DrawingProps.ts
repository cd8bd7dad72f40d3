import type { ComponentProps } from 'react'
import type { Svg } from './shapes'

/**
 * Props that an illustration passes to its root, after its own defaults:
 *
 *     export const DiscountTag = (props: DrawingProps) => (
 *       <Svg width={20} height={21} {...props}>
 *         <Path d="…" fill="#E03C31" />
 *       </Svg>
 *     )
 */
export type DrawingProps = Omit<ComponentProps<typeof Svg>, 'children'>
