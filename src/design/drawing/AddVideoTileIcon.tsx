import { AddTile } from './AddTile'
import { Path, Rect } from './shapes'

export const AddVideoTileIcon = () => (
  <AddTile>
    <Rect x={7} y={13} width={20} height={18} rx={3} fill="#FFF" />
    <Path d="M27 20l8-4v12l-8-4z" fill="#FFF" />
    <Path d="M14.5 18.5v7l6-3.5z" fill="#FFB59F" />
  </AddTile>
)
