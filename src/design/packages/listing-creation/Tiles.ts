/*
 * Builds the listingCreation tiles for multiple and single choice. Both share one base, so its
 * frame, themed corners and small badge apply to both.
 */
import { createMultiTiles } from '../../tiles/createMultiTiles'
import { createSingleTiles } from '../../tiles/createSingleTiles'
import { createTileBase } from '../../tiles/createTileBase'
import { packages } from '../table'
import { BadgeSmall } from './Badge'

const base = createTileBase(packages.listingCreation, { BadgeSmall }, { framed: true, themedCorners: true })

export const MultiTiles = createMultiTiles(base)
export const { SingleTiles, useSelection, useSelectionView } = createSingleTiles(base)
