/** Maximum number of skills per agent. */
export const maxSkills = 3
