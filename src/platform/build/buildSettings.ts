type Market = 'singapore' | 'malaysia' | 'thailand' | 'sembrio'

// The bundler replaces these expressions with constants.
export const buildMarket = (process.env.EXPO_PUBLIC_BUILD_PROFILE || 'singapore') as Market
export const buildOverrides: Record<string, unknown> = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}')
export const buildVersion = process.env.EXPO_PUBLIC_VERSION || 'development'
