import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { BuildProfile } from '@platform/build/BuildProfile'
import { shownLandUnit, squareMetres } from '../../draft/thaiLand'
import { createSetUseCase } from '../createSetUseCase'
import { decimalNumber, sizeNumber, wholeNumber } from './numberText'

type Land = Pick<
  ListingCreationEntity,
  'unitDetailsLandSizeValue' | 'unitDetailsLandSizeUom' | 'unitDetailsLandSizeShownUom'
>

/** Rounds, so that 1.1 rai are 1760 square metres, not 1760.0000000000002. */
const rounded = (size: number) => Number(size.toFixed(4))

/** Returns the land area as shown to the agent. In Thailand, it is stored in square metres. */
export function shownLand(land: Land, profile: BuildProfile): { size: number | null; unit: string | null } {
  const { unitDetailsLandSizeValue: size, unitDetailsLandSizeUom: unit, unitDetailsLandSizeShownUom: shown } = land
  if (profile !== BuildProfile.Thailand) return { size, unit }
  const shownUnit = shown ?? (size === null ? undefined : shownLandUnit(size)) ?? unit
  return { size: size === null ? null : rounded(size / (squareMetres[shownUnit ?? ''] ?? 1)), unit: shownUnit }
}

/** Converts a land area to square metres. Returns undefined for an unknown unit. */
const toSquareMetres = (size: number | null | undefined, unit: string | null | undefined) => {
  const each = squareMetres[unit ?? '']
  return size === null || size === undefined || each === undefined ? undefined : rounded(size * each)
}

export interface LandArea {
  /** Land area as the agent typed it. */
  size?: string | null
  unit?: string | null
}

export const SetLandAreaUseCase = createSetUseCase(
  (listings, { id, size, unit }: LandArea & { id: string }, profile) =>
    profile === BuildProfile.Thailand
      ? listings.updateLandSize(id, toSquareMetres(sizeNumber(size, profile), unit), size ? 'sqm' : unit, unit)
      : listings.updateLandSize(id, unit === 'acre' ? decimalNumber(size) : wholeNumber(size), unit)
)

/**
 * Changes the unit of the land area. In Thailand, the number that the agent sees stays the same, so the stored area in
 * square metres changes.
 */
export const SetLandAreaUnitUseCase = createSetUseCase(
  async (listings, { id, unit }: { id: string; unit: string }, profile) => {
    if (profile !== BuildProfile.Thailand) return listings.updateLandSizeUnit(id, unit)
    const { size } = shownLand(await listings.get(id), profile)
    return listings.updateLandSize(id, toSquareMetres(size, unit), 'sqm', unit)
  }
)
