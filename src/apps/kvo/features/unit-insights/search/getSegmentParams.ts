import { ActionLabel, Category, Event } from '../../../base/analytics/listingEvents'

/** Returns the analytics names for opening the search. */
export const getSegmentParams = (isProject: boolean) =>
  isProject
    ? {
        showCategory: Category.ProjectInsights,
        showEvent: Event.ProjectInsights,
        showLabel: ActionLabel.ProjectInsightsSearchPageLanding
      }
    : {
        showCategory: Category.UnitInsights,
        showEvent: Event.UnitInsights,
        showLabel: ActionLabel.UnitInsightsSearchPageLanding
      }
