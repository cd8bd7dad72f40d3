import { toggleKeys } from '../selection/controlKeys'
import { SelectionProvider, useSelection } from '../selection/SelectionContext'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { TileBase, TileProps } from './createTileBase'
import { createTileParts } from './createTileParts'

export interface MultiTilesProps extends TileProps {
  checked?: boolean
  /** Receives what the tile shows at the press; the new value is the opposite. */
  onSelectionChange?: (choice: { checked?: boolean }) => void
}

/** One tile that is chosen on its own. */
export function createMultiTiles(base: TileBase) {
  const { Surface, useTile, framed, defaultTestIDs } = base
  const { Label, SecondaryText, Badge, Icon } = createTileParts(base, useSelection, { spacedBadge: framed })
  const defaultTestID = defaultTestIDs ? 'vimble-multi-tiles' : undefined

  const TilesElement = ({ checked, onSelectionChange, children, testID = defaultTestID, ...rest }: MultiTilesProps) => {
    const { props, state, frame } = useTile(
      {
        role: 'checkbox',
        'aria-checked': Boolean(checked),
        ...toggleKeys,
        ...rest,
        testID,
        onPress: () => onSelectionChange?.({ checked: framed ? checked : Boolean(checked) })
      },
      Boolean(checked)
    )
    return (
      <Surface.Pressable {...props}>
        {frame}
        <SelectionProvider checked={checked} state={state}>
          {children}
        </SelectionProvider>
      </Surface.Pressable>
    )
  }

  return withStaticProperties(TilesElement, {
    Label: withStaticProperties(Label, { displayName: 'MultiTiles.Label' }),
    SecondaryText: withStaticProperties(SecondaryText, { displayName: 'MultiTiles.SecondaryText' }),
    Badge: withStaticProperties(Badge, { displayName: 'MultiTiles.Badge' }),
    Icon: withStaticProperties(Icon, { displayName: 'MultiTiles.Icon' }),
    displayName: 'MultiTiles'
  })
}
