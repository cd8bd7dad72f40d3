import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import type { Glyph } from './Glyph'

export interface IconProps {
  icon: Glyph
  color?: ColorToken
  width?: number
  height?: number
  id?: string
  testID?: string
}

export function createIcon(useVimble: () => Vimble, defaultTestID?: string) {
  const Icon = ({ icon: Drawing, color = 'icon/active/primary', width = 24, height = 24, id, testID }: IconProps) => (
    <Drawing fill={useVimble().color(color)} width={width} height={height} id={id} testID={testID || defaultTestID} />
  )
  Icon.displayName = 'Icon'
  return Icon
}
