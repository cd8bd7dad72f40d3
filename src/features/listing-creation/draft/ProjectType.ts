/** Whether the project service knows a listing's building, or the agent entered it by hand. */
export const ProjectType = { Verified: 'verified', Unverified: 'unverified' } as const
export type ProjectType = (typeof ProjectType)[keyof typeof ProjectType]
