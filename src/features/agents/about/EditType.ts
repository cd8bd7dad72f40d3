/** The part of the agent's details to edit. */
export const EditType = {
  Description: 'DESCRIPTION',
  SocialLinks: 'SOCIAL_LINKS',
  AllInfo: 'ALL_INFO',
  Language: 'LANGUAGE'
} as const
export type EditType = (typeof EditType)[keyof typeof EditType]
