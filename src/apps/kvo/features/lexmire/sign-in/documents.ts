export const LOGIN_WITH_DORVELLE_V3 = `mutation LoginWithDorvelleV3($token: String!) {
  loginWithDorvelleV3(loginWithDorvelleInput: { dorvelleOrAcceptTermsToken: $token }) {
    tokens { accessToken }
    proceed
    isSelfServeDisabled
    products {
      productId
      productName
      countryCode
      isSelfServe
      productModules { name startDate endDate status takeMeTherePath }
    }
  }
}`

export const ME = `query Me {
  me {
    isSelfServeDisabled
    selfServeSubscriptions { packageModules { subscriptionModuleStatus } }
  }
}`

export const HOME_EQUITY_GAIN_SG_UNIT_PREVIEW_DATA = `query HomeEquityGainSGUnitPreviewData {
  homeEquityGainSGUnitPreviewData {
    propertyTypeGroup
    projectName
    records { floorRange address annualizedGrowthPsf }
  }
}`

export enum UserProductModuleStatus {
  Active = 'ACTIVE',
  Expired = 'EXPIRED'
}

/** ISO 8601 date, or seconds since 1970. */
export type ModuleDate = string | number

interface ProductModule {
  name: string
  startDate: ModuleDate
  endDate: ModuleDate
  status: string
  /** Path of the module's page relative to that of the product, such as "/scoutvale". */
  takeMeTherePath: string
}

export interface Product {
  productId: string
  productName: string
  countryCode: string
  isSelfServe?: boolean
  productModules: ProductModule[]
}

export interface LoginData {
  loginWithDorvelleV3: {
    tokens?: { accessToken: string }
    /** Next step after the sign-in. "module" means that the agent has subscribed to modules. */
    proceed: string
    isSelfServeDisabled?: boolean
    products?: Product[]
  }
}

export interface LXSUser {
  me: {
    isSelfServeDisabled?: boolean
    selfServeSubscriptions?: { packageModules: ({ subscriptionModuleStatus: string } | undefined)[] }[]
  }
}

export interface HEGRecord {
  /** Two floors, such as "01-05". */
  floorRange?: string
  address?: string
  /** As a fraction: 0.05 is 5%. */
  annualizedGrowthPsf: number
}

export interface HEGGroup {
  propertyTypeGroup: string
  projectName: string
  records: HEGRecord[]
}

export interface HEGWidgetData {
  homeEquityGainSGUnitPreviewData: HEGGroup[]
}
