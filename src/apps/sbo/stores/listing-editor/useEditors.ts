import { showAlert } from '../../base/dialogs/showAlert'
import { isLCv3Listing } from '../../base/listing-labels/listingLabels'
import { openScreen } from '../../base/navigation/openScreen'
import { LISTING_CREATION_V3 } from '../../base/navigation/screenNames'
import { translate } from '../../base/texts/translate'
import { useFeatureToggle } from '../flags/useFeatureToggle'
import type { ListingStep } from '../listing-creation/constants'
import { useOpenListingCreation } from '../listing-creation/useOpenListingCreation'
import type { Listing } from '../listings/Listing'
import { useUser } from '../user/useUser'
import { type LegacyStep, STEP } from './steps'
import { useOpenListingEditor } from './useOpenListingEditor'
import { type SharedEditorScreen, useSharedEditor } from './useSharedEditor'

type EditedListing = Pick<Listing, 'id' | 'config'>

interface Part {
  shared: SharedEditorScreen
  newer: ListingStep
  newerSection?: string
  older: Exclude<LegacyStep, 'LegacyUpgradePublish'>
  olderSection?: string
}

/** Where the agent edits each part of a listing: the step and section in each listing editor. */
const parts = {
  location: { shared: 'Location', newer: 'Step1', older: STEP.location },
  type: { shared: 'Details', newer: 'Step2', older: STEP.listingType },
  details: { shared: 'Details', newer: 'Step2', older: STEP.propertyDetails },
  additional: {
    shared: 'Details',
    newer: 'Step2',
    newerSection: 'additionalDetail',
    older: STEP.propertyDetails,
    olderSection: 'additional'
  },
  tenure: {
    shared: 'Details',
    newer: 'Step2',
    newerSection: 'tenure',
    older: STEP.propertyDetails,
    olderSection: 'tenure'
  },
  description: { shared: 'Description', newer: 'Step3', older: STEP.descriptionMedia },
  photos: { shared: 'Gallery', newer: 'Step3', newerSection: 'media', older: STEP.descriptionMedia }
} satisfies Record<string, Part>

export type ListingPart = keyof typeof parts

export const isPast = (date?: string) => Boolean(date) && Date.now() > Date.parse(date!)

/** Functions that create and edit listings, each in the right listing editor for the agent and the listing. */
export function useEditors() {
  const openShared = useSharedEditor()
  const openNewer = useOpenListingCreation()
  const openOlder = useOpenListingEditor()
  const { newListingCreation, listingCreationV3, listingCreationV3FullRolloutStartDate } =
    useFeatureToggle().featureFlag ?? {}
  const { isToggledLCv3, featureToggle } = useUser().user ?? {}
  const open = (listingId?: string) => (newListingCreation ? openNewer({ listingId }) : openOlder({ listingId }))

  return {
    addListing() {
      if (!listingCreationV3) return open()
      if (openShared) return openShared()
      const openPage = () => openScreen(LISTING_CREATION_V3)
      if (isPast(listingCreationV3FullRolloutStartDate) || isToggledLCv3) return openPage()
      if (!featureToggle?.isListingV3FlowOpted) return open()
      showAlert(translate('newest_editor_title'), translate('newest_editor_description'), [
        { text: translate('newest_editor_try'), onPress: openPage },
        { text: translate('newest_editor_later'), style: 'cancel', onPress: () => open() }
      ])
    },

    openDraft(listing: EditedListing) {
      if (openShared) return openShared(listing.id, 'Gallery')
      if (isLCv3Listing(listing)) return openScreen(LISTING_CREATION_V3, { id: listing.id, statusCode: 1 })
      open(listing.id)
    },

    /**
     * Opens one part of a listing for editing. Returns the step if it opens in one of Sembrio's own listing editors.
     */
    editListing(listing: EditedListing, part: ListingPart): ListingStep | LegacyStep | undefined {
      const { shared, newer, newerSection, older, olderSection }: Part = parts[part]
      const edited = { listingId: listing.id, isEdit: true }
      if (openShared) openShared(listing.id, shared)
      else if (isLCv3Listing(listing)) openScreen(LISTING_CREATION_V3, { id: listing.id, step: 'unit-details' })
      else if (newListingCreation) {
        openNewer({ ...edited, step: newer, section: newerSection })
        return newer
      } else {
        openOlder({ ...edited, step: older, params: olderSection ? { section: olderSection } : undefined })
        return older
      }
      return undefined
    },

    /** Opens an older listing that lacks required details. Only the older listing editor asks for them. */
    updateListing: ({ id }: Pick<Listing, 'id'>) =>
      openOlder({
        listingId: id,
        isEdit: true,
        step: STEP.propertyDetails,
        params: { title: translate('edit_listing_property_details') }
      })
  }
}
