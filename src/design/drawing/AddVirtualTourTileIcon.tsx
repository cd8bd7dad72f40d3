import { AddTile } from './AddTile'
import { Path } from './shapes'

export const AddVirtualTourTileIcon = () => (
  <AddTile>
    <Path d="M22 8l9 5v10l-9 5-9-5V13z" fill="#FFF" />
    <Path d="M22 18l9-5v10l-9 5z" fill="#FFB59F" />
    <Path d="M13 13l9 5 9-5M22 18v10" />
    <Path d="M9 21c-7 6 2 12 14 12M20 30l3 3-3 3" />
  </AddTile>
)
