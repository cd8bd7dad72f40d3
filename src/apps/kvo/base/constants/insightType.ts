/** Scope of the insights screens: a whole project, or one unit in it. */
export const InsightType = { Unit: 'unit', Project: 'project' } as const
export type InsightType = (typeof InsightType)[keyof typeof InsightType]
