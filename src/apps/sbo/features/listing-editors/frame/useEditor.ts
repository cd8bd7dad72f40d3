import { TempStore } from '../../../base/quotes/TempStore'
import { LISTING_STEP, ListingStatus } from '../../../stores/listing-creation/constants'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { useListingEditor } from '../../../stores/listing-editor/useListingEditor'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { useUser } from '../../../stores/user/useUser'
import type { EditorStep } from './steps'

const newerKeys = Object.values(LISTING_STEP)

/** What the frame of a step has to know of its editor, and how the agent leaves it. */
export function useEditor({ editor, number, route }: EditorStep) {
  const creation = useListingsCreation()
  const older = useListingEditor()
  const { updateListingsFilter, setUpdateStep, setUpdateListingDetail } = useListingsManagement()
  const hasListingsPage = useUser().user?.featureToggle?.isListingManagementV3AppEnabled === true
  const isNewer = editor === 'newer'
  const isEdit = isNewer ? creation.isEditMode : older.isEdit === true

  const isDraft = (creation.listingStatus ?? ListingStatus.Draft) === ListingStatus.Draft

  /** Nothing of this listing is left for the next one. */
  const end = () => {
    creation.clearListing(isEdit)
    if (!isNewer) older.update({ isEdit: undefined })
  }

  return {
    isNewer,
    isEdit,
    /** The exit sheet speaks of a draft. */
    isDraft: isDraft || (!isEdit && (!isNewer || !hasListingsPage)),
    getId: () => (isNewer ? creation.listingId : older.listingId) || undefined,
    setId: (id: string) => (isNewer ? creation.setListingId(id) : older.update({ listingId: id })),
    /** A tier was chosen, and not yet bought. One that the credits do not reach for only looks like it. */
    hasChosenTier(): boolean {
      const options = isNewer ? creation.upgradeOptions : TempStore.getInstance().getPreviousSelectUpgrades()
      return options?.some(({ selected, disabled }) => selected && !disabled) ?? false
    },
    /** Whoever shows the listing reads it again. */
    tellOfEdit() {
      if (!isNewer) return older.update({ refreshDetail: true, editedStep: route })
      setUpdateStep(newerKeys[number - 1]!)
      setUpdateListingDetail()
    },
    /** The screen that has opened the step is in front again. If something may have changed, it reads the listing. */
    endEdit(close: () => void, isInDoubt = false) {
      if (isInDoubt) setUpdateListingDetail()
      close()
      end()
    },
    /** The listings show the draft. */
    leaveWithDraft(close: () => void) {
      const { listingId, listingStatus = ListingStatus.Draft } = creation
      if (isNewer) {
        creation.setSuccessSaveDraft(true)
        if (hasListingsPage) updateListingsFilter({ listingStatus, listingId: listingId ?? undefined })
      } else older.update({ onSavedDraft: true })
      close()
      end()
    },
    /** The listings show what has gone online. */
    leaveOnline(close: () => void) {
      TempStore.getInstance().clearUpgrades()
      if (isNewer) {
        creation.setSuccessPublishListing(true)
        if (hasListingsPage) updateListingsFilter({ listingStatus: ListingStatus.Active })
      } else older.update({ onPublishedListing: true })
      close()
      end()
    },
    discard(close: () => void) {
      // The steps before have been saved.
      if (isNewer ? creation.listingId : older.listingId) setUpdateListingDetail()
      close()
      end()
    }
  }
}

export type Editor = ReturnType<typeof useEditor>
