import { localize } from '../formats/localize'
import { getCurrentLanguageCode } from '../graphql/getCurrentLanguageCode'
import type { Viewer } from '../user/Viewer'

export const getUserRole = (roles: Viewer['roleCodes']): string =>
  roles && roles.length <= 2 ? roles.map(({ code, label }) => `${code ?? ''}:${label ?? ''}`).join('||') : ''

export function getOrganisationType(organisation: Viewer['organisation']): string {
  if (organisation?.isAgency) return 'Agency'
  return organisation?.isBranch ? 'Branch' : ''
}

/** Returns the parameters for the signed-in agent, which are part of every event. */
export function userPart({ id, firstName, lastName, organisation, roleCodes }: Viewer): Record<string, unknown> {
  const first = localize(firstName)
  return {
    client_id: '',
    client_language: getCurrentLanguageCode(),
    user_id: id,
    user_name: first && [first, localize(lastName)].filter(Boolean).join(' '),
    device_id: '',
    organization_id: organisation?.id,
    organization_name: localize(organisation?.name),
    organization_type: getOrganisationType(organisation),
    user_role: getUserRole(roleCodes)
  }
}
