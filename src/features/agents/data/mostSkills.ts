/** Maximum number of skills per agent. */
export const mostSkills = 3
