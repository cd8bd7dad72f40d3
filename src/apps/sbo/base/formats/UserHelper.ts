import { type LocalizedText, localize } from './localize'

interface Roles {
  permissions?: { isAdministrator?: boolean | null; isAgent?: boolean | null } | null
}

export const UserHelper = {
  /** In English, or else in the first language that has it. */
  getName(value?: LocalizedText | null): string | undefined {
    if (!value) return undefined
    // The GraphQL client adds what the record itself is called.
    const texts = Object.entries(value).filter(([language]) => language !== '__typename')
    return localize(value) ?? (texts.find(([, text]) => text)?.[1] || undefined)
  },

  isAdminRoleOnly: ({ permissions }: Roles): boolean => Boolean(permissions?.isAdministrator && !permissions.isAgent),
  isAgentRoleOnly: ({ permissions }: Roles): boolean => Boolean(permissions?.isAgent && !permissions.isAdministrator)
}
