import { Category, Event } from '../../../base/analytics/listingEvents'
import { InsightType } from '../../../base/constants/insightType'

/** Under what the analytics keep presses in the section. */
export const getSegmentConfig = (type?: InsightType) =>
  type === InsightType.Project
    ? { category: Category.ProjectInsights, event: Event.ProjectInsights }
    : { category: Category.UnitInsights, event: Event.UnitInsights }
