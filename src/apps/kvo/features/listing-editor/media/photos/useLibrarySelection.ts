import { useEffect, useState } from 'react'
import { MediaClass } from '../../../../base/constants/media'
import { useStore } from '../../../../stores/StoreProvider'
import type { FloorPlanRecord, MediaRecord } from '../../record/ListingRecord'
import { useLibraryChange } from './useLibraryChange'

/** The library's media, and which of them are selected. Call the hooks below in observers only. */
export interface LibrarySelection<Medium extends MediaRecord = MediaRecord> {
  media: readonly Medium[]
  isLoading: boolean
  /** Whether the library couldn't be loaded. */
  hasFailed: boolean
  isSelected: (medium: Medium) => boolean
  toggle: (medium: Medium) => void
  fetch: () => Promise<void>
  save: (onSaved: () => void) => Promise<void>
}

type Ids = Pick<ReadonlySet<number>, 'has' | 'keys'>

/** Applies only the agent's own changes to the current list, which may have changed elsewhere since it was shown. */
const applySelection = (now: readonly number[], shown: Ids, selected: Ids): number[] => [
  ...now.filter(id => selected.has(id) || !shown.has(id)),
  ...[...selected.keys()].filter(id => !shown.has(id) && !now.includes(id))
]

/** Returns the library's photos and their selection. All photos are selected except those that the listing excludes. */
export function usePhotoSelection(): LibrarySelection {
  const { editListing: editor } = useStore()
  const { mediaDetailScreen: step, listing } = editor
  const { change } = useLibraryChange()
  const [shown] = useState(() => new Set(listing.media?.excluded))
  const [excluded, setExcluded] = useState<ReadonlySet<number>>(shown)
  const media = [...step.ourLibraryPhotos.values()]
  const isSelected = ({ id }: MediaRecord) => !excluded.has(id)
  return {
    media,
    isSelected,
    isLoading: step.isOurLibraryPhotosLoading,
    hasFailed: step.hasOurLibraryPhotosFailed,
    toggle: photo =>
      setExcluded(ids => {
        const others = new Set(ids)
        if (!others.delete(photo.id)) others.add(photo.id)
        return others
      }),
    fetch: () => step.fetchLibraryMedia(listing, MediaClass.Pphotos),
    save: onSaved =>
      change(({ excluded: now = [] }) => {
        const left = applySelection(now, shown, excluded)
        return { excluded: left, property: media.filter(({ id }) => !left.includes(id)) }
      }, onSaved)
  }
}

/** Returns the library's floor plans and their selection. The listing only shows those that the agent has selected. */
export function useFloorPlanSelection(): LibrarySelection<FloorPlanRecord> {
  const { editListing: editor } = useStore()
  const { mediaDetailScreen: step, selectedFloorPlans: selected, originalSelectedFloorPlans } = editor
  const { change } = useLibraryChange()
  const [shown] = useState(originalSelectedFloorPlans)
  useEffect(() => editor.resetToOriginalSelectedFloorPlans(), [editor])
  return {
    // Include the selected plans, so that they can be removed even if they no longer fit the listing's rooms.
    media: [...new Map([...originalSelectedFloorPlans, ...step.ourLibraryFloorPlan]).values()],
    isSelected: ({ id }) => selected.has(id),
    isLoading: step.isOurLibraryFloorPlanLoading,
    hasFailed: step.hasOurLibraryFloorPlanFailed,
    toggle: plan => editor.setSelectedFloorPlan(plan),
    fetch: () => step.fetchLibraryFloorPlan(editor.listing.property?.id),
    save: onSaved =>
      change(({ excluded = [], propertyFloorplans = [] }) => {
        const plans = new Map([...propertyFloorplans.map(plan => [plan.id, plan] as const), ...selected])
        const ids = applySelection(
          propertyFloorplans.map(({ id }) => id),
          shown,
          selected
        )
        const left = [...excluded, ...plans.keys()].filter(id => !ids.includes(id))
        return { propertyFloorplans: ids.map(id => plans.get(id)!), excluded: [...new Set(left)] }
      }, onSaved)
  }
}
