import type { ReactNode } from 'react'
import { Circle, G, Path, Rect, Svg } from './shapes'

/** Background and plus sign of the icons for adding media, such as photos. The colours are the same in every theme. */
export const AddTile = ({ children }: { children: ReactNode }) => (
  <Svg width={48} height={48} fill="none">
    <Rect width={44} height={44} rx={12} fill="#FFE3DE" />
    <G stroke="#7A1210" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </G>
    <Circle cx={38} cy={38} r={9} fill="#C20000" stroke="#FFF" strokeWidth={2} />
    <Path d="M38 34v8M34 38h8" stroke="#FFF" strokeWidth={2} strokeLinecap="round" />
  </Svg>
)
