import { type LocalizedText, localize } from './localize'

interface Roles {
  permissions?: { isAdministrator?: boolean | null; isAgent?: boolean | null } | null
}

export const UserHelper = {
  /** In English, or else in the first language that has it. */
  getName(value?: LocalizedText | null): string | undefined {
    if (!value) return undefined
    return localize(value) ?? (Object.values(value).find(Boolean) as string | undefined)
  },

  isAdminRoleOnly: ({ permissions }: Roles): boolean => Boolean(permissions?.isAdministrator && !permissions.isAgent),
  isAgentRoleOnly: ({ permissions }: Roles): boolean => Boolean(permissions?.isAgent && !permissions.isAdministrator)
}
