/** As many an agent can name. */
export const mostSkills = 3
