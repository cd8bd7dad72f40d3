/** The insights screens show a whole project, or one unit in it. */
export const InsightType = { Unit: 'unit', Project: 'project' } as const
export type InsightType = (typeof InsightType)[keyof typeof InsightType]
