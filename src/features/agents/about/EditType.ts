/** What the agent has come to change of the details about themselves. */
export const EditType = {
  Description: 'DESCRIPTION',
  SocialLinks: 'SOCIAL_LINKS',
  AllInfo: 'ALL_INFO',
  Language: 'LANGUAGE'
} as const
export type EditType = (typeof EditType)[keyof typeof EditType]
