import { ActionLabel, Category, Event } from '../../../base/analytics/listingEvents'

/** What the analytics hear when the search opens. */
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
