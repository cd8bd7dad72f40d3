import { AddTile } from './AddTile'
import { Circle, Path, Rect } from './shapes'

export const AddPhotoTileIcon = () => (
  <AddTile>
    <Rect x={9} y={11} width={26} height={21} rx={3} fill="#FFF" />
    <Circle cx={16} cy={18} r={2.5} fill="#FFB59F" />
    <Path d="M9.5 29l7-6 5 4 6-7 7 7" />
  </AddTile>
)
