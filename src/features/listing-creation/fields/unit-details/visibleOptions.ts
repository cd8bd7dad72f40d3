/*
 * Builds the grouped furnishings and unit features, and the shorter selections of them that are
 * shown at first. Groups are derived from the reference data, with icons and sorted names. The
 * visible options then combine three sources: the groups, the codes stored in the draft as
 * visible, and the codes selected in the draft. Both parts recompute when the locale changes, as
 * names are sorted by its rules.
 */
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { AsteriskPlaceholderOutline } from '@vimble/icons/AsteriskPlaceholderOutline'
import { type Atom, atom } from 'jotai'
import { currentLocaleAtom } from '../../flow/accountAtoms'
import { draftFieldFamily, listingAtom } from '../../flow/draftAtoms'
import { getFieldOptions } from '../getFieldOptions'
import { codesOf } from './codeLists'
import { featuresIcons } from './featuresIcons'
import { type Option, referencesAtom } from './options'

export interface Detail extends Option {
  icon: typeof AsteriskPlaceholderOutline
}
export interface DetailGroup {
  title: string
  details: Detail[]
}

/**
 * Sorts a copy, because sort changes the array in place and the argument is read-only.
 */
const sortedByName = (details: readonly Detail[], locale: string) =>
  [...details].sort((one, other) => one.description.localeCompare(other.description, locale))

const createGroups = (groupType: string, detailType: string): Atom<DetailGroup[]> =>
  atom(get => {
    const details = getFieldOptions(detailType, get(referencesAtom))
    return getFieldOptions(groupType, get(referencesAtom)).map(group => {
      // A detail belongs to the group whose code is its parentCode. Details with an unknown parent
      // end up in no group and are never offered.
      const groupDetails = details.filter(({ parentCode }) => parentCode === group.code)
      const withIcons = groupDetails.map(({ code, description }) => {
        // A code without an icon of its own gets the asterisk, so every detail has one.
        return { code, description, icon: featuresIcons[code] ?? AsteriskPlaceholderOutline }
      })
      return { title: group.description, details: sortedByName(withIcons, get(currentLocaleAtom)) }
    })
  })

/**
 * Names of the draft's fields that hold text or null. Other fields map to never, which disappears
 * from the union, so a numeric field can't be passed by mistake.
 */
type CodeList = {
  [F in keyof ListingCreationEntity]: ListingCreationEntity[F] extends string | null ? F : never
}[keyof ListingCreationEntity]

/**
 * Creates an atom with the options to show: those stored in the draft or, by default, the first option of each of the
 * first five groups. Also includes all selected options.
 */
const createVisibleOptionsAtom = (
  groupsAtom: Atom<DetailGroup[]>,
  optionsField: CodeList,
  selectionField: CodeList
) => {
  const storedOptionsAtom = draftFieldFamily(optionsField)
  const selectedAtom = draftFieldFamily(selectionField)
  // Reduces the listing to a boolean, so that edits to other fields of the draft don't recompute
  // the options.
  const isLoadedAtom = atom(get => get(listingAtom) !== undefined)
  return atom((get): Detail[] => {
    const groups = get(groupsAtom)
    // Until the draft is there, it is unknown whether it has stored options, so the defaults would
    // be premature.
    if (!get(isLoadedAtom)) return []
    const stored = get(storedOptionsAtom)
    // The details are already sorted, so this takes the first by name. A group without details
    // adds nothing and doesn't use up one of the five places.
    const first = groups.flatMap(({ details }) => details.slice(0, 1).map(({ code }) => code)).slice(0, 5)
    // Only null brings in the defaults. An empty string is a stored choice, so no defaults are
    // added to it. The set removes codes that are both visible and selected.
    const codes = new Set([...(stored === null ? first : codesOf(stored)), ...codesOf(get(selectedAtom))])
    const all = groups.flatMap(({ details }) => details)
    // Filtering the known details drops codes that the references no longer contain. The order
    // follows the names, not the order in which the codes were stored.
    return sortedByName(
      all.filter(({ code }) => codes.has(code)),
      get(currentLocaleAtom)
    )
  })
}

export const furnishingsAtom = createGroups('furnishingDetailGroups', 'furnishingDetails')
export const visibleFurnishingOptionsAtom = createVisibleOptionsAtom(
  furnishingsAtom,
  'visibleFurnishingOptions',
  'unitDetailsFurnishingDetails'
)

export const unitFeaturesAtom = createGroups('unitFeatureGroups', 'unitFeatures')
export const visibleFeatureOptionsAtom = createVisibleOptionsAtom(
  unitFeaturesAtom,
  'visibleFeatureOptions',
  'unitDetailsFeatures'
)
