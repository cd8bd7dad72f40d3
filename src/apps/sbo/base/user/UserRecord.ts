import { UserHelper } from '../formats/UserHelper'
import type { Viewer } from './Viewer'

/** The signed-in agent, as available to all screens. */
export interface UserRecord
  extends Pick<
    Viewer,
    | 'id'
    | 'email'
    | 'brantleUserName'
    | 'avatar'
    | 'permissions'
    | 'capabilityPermission'
    | 'createdDate'
    | 'organisationId'
    | 'organisation'
    | 'roleCodes'
    | 'capability'
    | 'isToggledLCv3'
    | 'featureToggle'
  > {
  /** The agent's ID in an older account system. */
  pelmId?: string | null
  fullName?: string
}

/** Creates the record from the response to `USER_QUERY`. */
export const userRecordOf = (viewer: Viewer): UserRecord => ({
  id: viewer.id,
  email: viewer.email,
  brantleUserName: viewer.brantleUserName,
  pelmId: viewer.spotPelmId,
  avatar: viewer.avatar,
  fullName: UserHelper.getName(viewer.fullName),
  permissions: viewer.permissions,
  capabilityPermission: viewer.capabilityPermission,
  createdDate: viewer.createdDate,
  organisationId: viewer.organisationId,
  organisation: viewer.organisation,
  roleCodes: viewer.roleCodes,
  capability: viewer.capability,
  isToggledLCv3: viewer.isToggledLCv3,
  featureToggle: viewer.featureToggle
})
