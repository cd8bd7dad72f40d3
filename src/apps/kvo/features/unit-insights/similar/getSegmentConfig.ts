import { Category, Event } from '../../../base/analytics/listingEvents'
import { InsightType } from '../../../base/constants/insightType'

/** Returns the analytics names for presses in the section about similar homes. */
export const getSegmentConfig = (type?: InsightType) =>
  type === InsightType.Project
    ? { category: Category.ProjectInsights, event: Event.ProjectInsights }
    : { category: Category.UnitInsights, event: Event.UnitInsights }
