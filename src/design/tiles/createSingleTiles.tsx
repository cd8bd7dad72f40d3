/*
 * Builds a radio group of tiles on the base of a package. The group puts its value, handler and
 * disabled flag into a context, from which each tile works out whether it is selected and through
 * which it reports a press. The tile then offers its own state in a second context for its label,
 * texts, badge and icon. The caller owns the value, so a press selects nothing until the new value
 * is passed back in.
 */
import type { PropsWithChildren } from 'react'
import { ChoiceGroup, useChoiceKeys } from '../selection/controlKeys'
import {
  type Selection,
  SelectionProvider,
  SelectionViewProvider,
  useSelection,
  useSelectionView
} from '../selection/SelectionContext'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { TileBase, TileProps } from './createTileBase'
import { createTileParts } from './createTileParts'

export interface SingleTilesProps<Value> {
  /** Value of the selected tile, compared by identity. */
  value?: Value
  /** Called with the value of the pressed tile. */
  onSelectionChange?: (choice: { value: Value }) => void
  /**
   * Disables the whole group, whatever the tiles say themselves. A tile can also be disabled
   * alone.
   */
  disabled?: boolean
}

export interface SingleTilesViewProps extends TileProps {
  /**
   * Not tied to the Value type of the group, so the screen has to give both values of the same
   * kind.
   */
  value?: unknown
  /** Lets framed tiles also report a press on the selected tile. */
  allowCheckedInteraction?: boolean
}

/** Creates a group of tiles, one of which is selected. The screen lays out the tiles. */
export function createSingleTiles(base: TileBase) {
  const { Surface, useTile, framed, defaultTestIDs } = base
  // The parts read the context of their tile and not that of the group, as only the tile knows
  // whether it is selected.
  const {
    Label: SingleTilesLabel,
    SecondaryText: SingleTilesSecondaryText,
    Badge: SingleTilesBadge,
    Icon: SingleTilesIcon
  } = createTileParts(base, useSelectionView)
  const defaultTestID = defaultTestIDs ? 'vimble-tile' : undefined

  // The comma in the type parameter keeps it from being parsed as a JSX tag. The cast is needed
  // because Selection, unlike the props, takes no type parameter.
  const SingleSelectionComponent = <Value,>({ children, ...group }: PropsWithChildren<SingleTilesProps<Value>>) => (
    <SelectionProvider {...(group as Selection)}>
      <ChoiceGroup>{children}</ChoiceGroup>
    </SelectionProvider>
  )

  const SingleTilesView = ({
    value,
    disabled,
    allowCheckedInteraction,
    children,
    testID = defaultTestID,
    ...rest
  }: SingleTilesViewProps) => {
    const group = useSelection()
    // Objects match only if they are the same instance. A tile without a value counts as selected
    // while the group has none.
    const checked = value === group.value
    // The caller's properties can replace the role and the keys from useChoiceKeys, but not
    // testID, disabled and onPress, which come after them.
    const { props, state, frame } = useTile(
      {
        role: 'radio',
        'aria-checked': checked,
        ...useChoiceKeys(),
        ...rest,
        testID,
        disabled: group.disabled || disabled,
        onPress() {
          // A press on an unselected tile is always reported. On the selected one, unframed tiles
          // report again, and framed ones only with allowCheckedInteraction.
          if (!checked || !framed || allowCheckedInteraction) group.onSelectionChange?.({ value })
        }
      },
      checked
    )
    return (
      <Surface.Pressable {...props}>
        {frame}
        <SelectionViewProvider state={state} value={value} checked={checked}>
          {children}
        </SelectionViewProvider>
      </Surface.Pressable>
    )
  }

  const View = withStaticProperties(SingleTilesView, {
    Label: withStaticProperties(SingleTilesLabel, { displayName: 'SingleTiles.View.Label' }),
    SecondaryText: withStaticProperties(SingleTilesSecondaryText, { displayName: 'SingleTiles.View.SecondaryText' }),
    Badge: withStaticProperties(SingleTilesBadge, { displayName: 'SingleTiles.View.Badge' }),
    Icon: withStaticProperties(SingleTilesIcon, { displayName: 'SingleTiles.View.Icon' }),
    displayName: 'SingleTiles.View'
  })
  const SingleTiles = withStaticProperties(SingleSelectionComponent, { View, displayName: 'SingleTiles' })
  // The hooks are for code inside the group: useSelection reads the state of the group, and
  // useSelectionView that of the surrounding tile.
  return { SingleTiles, useSelection, useSelectionView }
}
