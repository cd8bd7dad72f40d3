import { succeededOr } from '@core/results/Result'
import { transformLeaseTermTitle } from '@core/translations/format'
import { BuildProfile } from '@platform/build/BuildProfile'
import { BlockFill } from '@vimble/icons/BlockFill'
import { BlockOutline } from '@vimble/icons/BlockOutline'
import { HomeDoorHouseFill } from '@vimble/icons/HomeDoorHouseFill'
import { HomeDoorHouseOutline } from '@vimble/icons/HomeDoorHouseOutline'
import { HomeRoofHouseFill } from '@vimble/icons/HomeRoofHouseFill'
import { HomeRoofHouseOutline } from '@vimble/icons/HomeRoofHouseOutline'
import { OptionToBuyFill } from '@vimble/icons/OptionToBuyFill'
import { OptionToBuyOutline } from '@vimble/icons/OptionToBuyOutline'
import { RentKeyFill } from '@vimble/icons/RentKeyFill'
import { RentKeyOutline } from '@vimble/icons/RentKeyOutline'
import { RoomRoomForRentRoomOnlyFill } from '@vimble/icons/RoomRoomForRentRoomOnlyFill'
import { RoomRoomForRentRoomOnlyOutline } from '@vimble/icons/RoomRoomForRentRoomOnlyOutline'
import { TagSaleSellForSaleFill } from '@vimble/icons/TagSaleSellForSaleFill'
import { TagSaleSellForSaleOutline } from '@vimble/icons/TagSaleSellForSaleOutline'
import { atom } from 'jotai'
import type { ComponentType } from 'react'
import { buildProfileAtom } from '../../flow/accountAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import type { TextKey } from '../../texts/useTexts'
import { getFieldOptions } from '../getFieldOptions'
import { listingTypeReferencesDataResultAtom } from '../referenceAtoms'

interface TileLook {
  checkedIcon: ComponentType
  uncheckedIcon: ComponentType
  caption?: TextKey
  testId?: string
}

export interface TileOption extends TileLook {
  code: string
  title: string
  testId: string
}

const entriesAtom = atom(get => succeededOr(get(listingTypeReferencesDataResultAtom), []))

/**
 * Creates an atom with options and their icons, which are assigned by position. Further options reuse the last icon.
 */
const createTiles = (type: string, looks: readonly [TileLook, ...TileLook[]]) =>
  atom((get): TileOption[] =>
    getFieldOptions(type, get(entriesAtom)).map(({ code, description }, index) => ({
      testId: description.toLowerCase().replace(/\s/g, '-'),
      ...(looks[index] ?? { ...looks.at(-1)!, caption: undefined, testId: code.toLowerCase() }),
      code,
      title: description
    }))
  )

export const categoryTypeAtom = createTiles('propertyCategories', [
  { checkedIcon: HomeDoorHouseFill, uncheckedIcon: HomeDoorHouseOutline, caption: 'residential_caption' },
  { checkedIcon: BlockFill, uncheckedIcon: BlockOutline, caption: 'commercial_caption' }
])

export const listingTypeAtom = createTiles('listingTypes', [
  { checkedIcon: TagSaleSellForSaleFill, uncheckedIcon: TagSaleSellForSaleOutline },
  { checkedIcon: RentKeyFill, uncheckedIcon: RentKeyOutline },
  { checkedIcon: OptionToBuyFill, uncheckedIcon: OptionToBuyOutline }
])

export const rentalTypeAtom = createTiles('rentalTypes', [
  { checkedIcon: HomeRoofHouseFill, uncheckedIcon: HomeRoofHouseOutline, testId: 'entire-unit' },
  { checkedIcon: RoomRoomForRentRoomOnlyFill, uncheckedIcon: RoomRoomForRentRoomOnlyOutline, testId: 'room-only' }
])

const longestTerm = 3

/**
 * Options for the lease term. Only commercial property in Singapore has options for more than three years. Elsewhere,
 * the last option covers three years or more.
 */
export const leaseTermAtom = atom(get => {
  const terms = getFieldOptions('leaseTerms', get(entriesAtom)).map(({ code, description }) => ({ code, description }))
  const category = get(draftFieldFamily('projectCategoryTypeCode'))
  if (get(buildProfileAtom) === BuildProfile.Singapore && category === 'C') return terms
  const yearsOf = (code: string) => Number(/\d+/.exec(code)?.[0] ?? 0)
  return terms
    .filter(({ code }) => yearsOf(code) <= longestTerm)
    .map(term =>
      yearsOf(term.code) === longestTerm ? { ...term, description: transformLeaseTermTitle(longestTerm) } : term
    )
})
