import { AddTile } from './AddTile'
import { Path, Rect } from './shapes'

export const AddFloorplanTileIcon = () => (
  <AddTile>
    <Rect x={9} y={9} width={26} height={25} rx={2} fill="#FFF" />
    <Path d="M10 10h11v10H10z" fill="#FFB59F" stroke="none" />
    <Path d="M21 9v11M9 20h5M19 20h7M31 20h4M21 26v8" />
  </AddTile>
)
