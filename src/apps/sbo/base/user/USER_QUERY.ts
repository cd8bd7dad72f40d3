import { gql, type TypedDocumentNode } from '@apollo/client'
import { userToggles, type Viewer } from './Viewer'

/** Loads the signed-in agent. */
export const USER_QUERY: TypedDocumentNode<{ viewer: Viewer | null }> = gql`
  query {
    viewer {
      id
      brantleUserName
      email
      avatar
      firstName { en_GB }
      lastName { en_GB }
      fullName { en_GB }
      roleCodes { code label }
      organisation { id isAgency isBranch name { en_GB } }
      emailVerified
      createdDate
      spotPelmId
      organisationId
      permissions {
        accessCustomerApp
        isAgent
        isAdministrator
        listing {
          canCreateListing
          canBulkDelete
          canBulkOffline
          canBulkReactive
          canBulkPublish
          canBulkUpgrade
          canBulkReAdvertise
          canBulkExtend
        }
      }
      capabilityPermission { canAccessQuarlo quarloLatestExpiryDate }
      capability { isDorvelleUser }
      isToggledLCv3
      featureToggle { ${userToggles.join(' ')} }
    }
  }
`
