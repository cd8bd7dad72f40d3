import { referenceData } from '../codes/referenceData'
import { translate } from '../texts/translate'
import { Analytics } from './Analytics'
import { AnalyticsString } from './AnalyticsString'
import type { EventEnquirer, EventFields, EventLead, EventLeadFilter, EventListing, UpgradeOption } from './EventFields'

const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString

type Step = 'intent' | 'success'

const logUpgrade = (
  category: 'autoUpgrade' | 'cancelAutoUpgrade',
  step: Step,
  source: 'createListing' | 'listingDetails' | 'myListings',
  label: string,
  listing: EventListing,
  options?: readonly UpgradeOption[]
) =>
  Analytics.logEvent(
    event.automateUpgrade,
    {
      eventCategory: eventCategory[category],
      eventAction: eventAction[step],
      eventLabel: label,
      eventSource: eventSource[source],
      listing
    },
    options
  )

const tierWord = ({ listingProduct }: EventListing) =>
  translate(listingProduct?.code === referenceData.productCodes.featured ? 'feature' : 'premium')

const logLeadNavigation = (label: keyof typeof eventLabel, fields: EventFields = {}) =>
  Analytics.logEvent(event.navigationLead, {
    eventCategory: eventCategory.navigation,
    eventAction: eventAction.navigation,
    eventLabel: eventLabel[label],
    eventSource: eventSource.leadManagement,
    ...fields
  })

const logLeadFilter = (label: 'removeAllLeadFilter' | 'onClickFilter', leadFilterSearch: EventLeadFilter) =>
  Analytics.logEvent(event.filterLead, {
    eventCategory: eventCategory.filterLead,
    eventAction: eventAction.filter,
    eventLabel: eventLabel[label],
    eventSource: eventSource.leadManagement,
    leadFilterSearch
  })

const logLeadSearch = (label: 'removeKeyword' | 'autoSuggestKeyword', fields: EventFields) =>
  Analytics.logEvent(event.searchLead, {
    eventCategory: eventCategory.searchLead,
    eventAction: eventAction.search,
    eventLabel: eventLabel[label],
    eventSource: eventSource.leadManagement,
    ...fields
  })

const fieldsOf = (leadDetails: EventLead): EventFields => ({
  listing: leadDetails.listingDetail,
  leadQuality: leadDetails.insights?.qualityType,
  enquirer: leadDetails.enquirer,
  leadDetails
})

interface Labelled {
  gaEventLabel: string
  listing: EventListing
}
interface UpgradedListing {
  listing: EventListing
  upgradeOptions?: readonly UpgradeOption[]
}
interface Filters {
  searchPreferences?: EventLeadFilter
  filterParams?: EventLeadFilter
}

/** Analytics events that several screens send. */
export const AnalyticsTracks = {
  createListingAutoUpgradeIntentTrack: ({ gaEventLabel, listing }: Labelled) =>
    logUpgrade('autoUpgrade', 'intent', 'createListing', gaEventLabel, listing),
  createListingAutoUpgradeSuccessTrack: ({ gaEventLabel, listing }: Labelled) =>
    logUpgrade('autoUpgrade', 'success', 'createListing', gaEventLabel, listing),

  listingDetailsAutoUpgradeIntentTrack: ({ listing, gaLabel, upgradeOptions }: UpgradedListing & { gaLabel: string }) =>
    logUpgrade('autoUpgrade', 'intent', 'listingDetails', gaLabel, listing, upgradeOptions),
  listingDetailsAutoUpgradeSuccessTrack: ({ listing, upgradeOptions }: UpgradedListing) =>
    logUpgrade('autoUpgrade', 'success', 'listingDetails', tierWord(listing), listing, upgradeOptions),
  listingDetailsCancelAutoUpgradeIntentTrack: ({ listing }: UpgradedListing) =>
    logUpgrade('cancelAutoUpgrade', 'intent', 'listingDetails', eventLabel.onlineListing, listing),
  listingDetailsCancelAutoUpgradeSuccessTrack: ({ listing }: UpgradedListing) =>
    logUpgrade('cancelAutoUpgrade', 'success', 'listingDetails', eventLabel.onlineListing, listing),

  listingsAutoUpgradeIntentTrack: ({ listing, gaLabel, upgradeOptions }: UpgradedListing & { gaLabel: string }) =>
    logUpgrade('autoUpgrade', 'intent', 'myListings', gaLabel, listing, upgradeOptions),
  listingsAutoUpgradeSuccessTrack: ({ listing, upgradeOptions }: UpgradedListing) =>
    logUpgrade('autoUpgrade', 'success', 'myListings', tierWord(listing), listing, upgradeOptions),
  listingsCancelAutoUpgradeIntentTrack: ({ listing }: UpgradedListing) =>
    logUpgrade('cancelAutoUpgrade', 'intent', 'myListings', eventLabel.onlineListing, listing),
  listingsCancelAutoUpgradeSuccessTrack: ({ listing }: UpgradedListing) =>
    logUpgrade('cancelAutoUpgrade', 'success', 'myListings', eventLabel.onlineListing, listing),

  filterSelectedAutoUpgradeTrack: () =>
    Analytics.logEvent(event.filter, {
      eventCategory: eventCategory.searchListing,
      eventAction: eventAction.filter,
      eventLabel: eventLabel.filterAutoUpgrade,
      eventSource: eventSource.myListings
    }),

  onBackToLeadManagementTrack: () => logLeadNavigation('onClickBackLead'),
  clickUnreadToggleTrack: (isOn: boolean) =>
    logLeadNavigation(isOn ? 'onClickUnreadToggleOn' : 'onClickUnreadToggleOff'),
  removeLeadFilterTrack: ({ searchPreferences, filterParams }: Filters) =>
    logLeadFilter('removeAllLeadFilter', { ...searchPreferences, ...filterParams }),
  onClickFilterTrack: ({ searchPreferences, filterParams }: Filters) =>
    logLeadFilter('onClickFilter', { ...searchPreferences, ...filterParams }),
  removeKeywordTrack: ({ searchPreferences }: Filters) =>
    logLeadSearch('removeKeyword', { leadFilterSearch: { ...searchPreferences } }),
  autoSuggestTrack: (
    searchPreferences: EventLeadFilter,
    filterParams: EventLeadFilter,
    item: EventListing | EventEnquirer,
    isEnquirer: boolean
  ) =>
    logLeadSearch('autoSuggestKeyword', {
      leadFilterSearch: { ...searchPreferences, ...filterParams, ...item },
      ...(isEnquirer ? { enquirer: item as EventEnquirer } : { listing: item as EventListing })
    }),

  clickLeadDetailsTrack: ({ leadDetails }: { leadDetails: EventLead }) =>
    logLeadNavigation('onClickLeadDetails', fieldsOf(leadDetails)),
  clickViewListingTrack: ({ leadDetails }: { leadDetails: EventLead }) =>
    logLeadNavigation('onClickViewListing', fieldsOf(leadDetails)),
  whatsappTrack: ({ leadDetails }: { leadDetails: EventLead }) => logLeadNavigation('whatsapp', fieldsOf(leadDetails)),
  emailTrack: ({ leadDetails }: { leadDetails: EventLead }) => logLeadNavigation('email', fieldsOf(leadDetails)),
  callTrack: ({ leadDetails }: { leadDetails: EventLead }) => logLeadNavigation('call', fieldsOf(leadDetails)),
  viewMoreTrack: () => logLeadNavigation('viewMore'),
  clickFeedbackTrack: () => logLeadNavigation('onClickFeedback')
}
