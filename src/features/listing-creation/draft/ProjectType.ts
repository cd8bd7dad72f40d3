/** Whether a listing's building comes from the project search, or was entered by hand. */
export const ProjectType = { Verified: 'verified', Unverified: 'unverified' } as const
export type ProjectType = (typeof ProjectType)[keyof typeof ProjectType]
