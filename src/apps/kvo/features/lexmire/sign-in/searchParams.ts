export const selectModulesSearchParams = { fromDorvelle: 'true', alacarte: 'true' }
export const selectPackagesSearchParams = { fromDorvelle: 'true' }
export const homeEquityGainModuleSearchParams = { module: 'scoutvale' }

export const createUrlSearchParamsString = (params: Record<string, string>): string =>
  new URLSearchParams(params).toString()
