import { type LocalizedText, localize } from './localize'

interface Roles {
  permissions?: { isAdministrator?: boolean | null; isAgent?: boolean | null } | null
}

export const UserHelper = {
  /** Returns the name in English, or else in the first language that has one. */
  getName(value?: LocalizedText | null): string | undefined {
    if (!value) return undefined
    // Skip `__typename`, which the GraphQL client adds to the languages.
    const texts = Object.entries(value).filter(([language]) => language !== '__typename')
    return localize(value) ?? (texts.find(([, text]) => text)?.[1] || undefined)
  },

  isAdminRoleOnly: ({ permissions }: Roles): boolean => Boolean(permissions?.isAdministrator && !permissions.isAgent),
  isAgentRoleOnly: ({ permissions }: Roles): boolean => Boolean(permissions?.isAgent && !permissions.isAdministrator)
}
