/*
 * Builds a checkbox tile on the base of a package, which supplies the pressable surface and the
 * hook for its props and state. The caller owns the checked value, and a press only reports it.
 * The label, texts, badge and icon read the state from a provider around the children, so they
 * belong inside the tile.
 */
import { SelectionProvider, useSelection } from '../selection/SelectionContext'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { TileBase, TileProps } from './createTileBase'
import { createTileParts } from './createTileParts'

export interface MultiTilesProps extends TileProps {
  /**
   * Undefined is shown and announced as unchecked.
   */
  checked?: boolean
  /** Called with the value before the press, not the new one. */
  onSelectionChange?: (choice: { checked?: boolean }) => void
}

/** Creates a tile that is toggled on its own. */
export function createMultiTiles(base: TileBase) {
  const { Surface, useTile, framed, defaultTestIDs } = base
  const {
    Label: MultiTilesLabel,
    SecondaryText: MultiTilesSecondaryText,
    Badge: MultiTilesBadge,
    Icon: MultiTilesIcon
  } = createTileParts(base, useSelection, { spacedBadge: framed })
  const defaultTestID = defaultTestIDs ? 'vimble-multi-tiles' : undefined

  const TilesElement = ({ checked, onSelectionChange, children, testID = defaultTestID, ...rest }: MultiTilesProps) => {
    // The order of the properties matters: those of the caller can replace the role and
    // aria-checked, but testID and onPress come after them and win.
    const { props, state, frame } = useTile(
      {
        role: 'checkbox',
        'aria-checked': Boolean(checked),
        ...rest,
        testID,
        // Framed tiles pass an undefined value on as it is, while the others report false in its
        // place.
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
    Label: withStaticProperties(MultiTilesLabel, { displayName: 'MultiTiles.Label' }),
    SecondaryText: withStaticProperties(MultiTilesSecondaryText, { displayName: 'MultiTiles.SecondaryText' }),
    Badge: withStaticProperties(MultiTilesBadge, { displayName: 'MultiTiles.Badge' }),
    Icon: withStaticProperties(MultiTilesIcon, { displayName: 'MultiTiles.Icon' }),
    displayName: 'MultiTiles'
  })
}
