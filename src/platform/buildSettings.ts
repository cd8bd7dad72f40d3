type Market = 'singapore' | 'malaysia' | 'thailand' | 'sembrio'

// The bundler replaces these two expressions by constants.
export const buildMarket = (process.env.EXPO_PUBLIC_BUILD_PROFILE || 'singapore') as Market
export const buildOverrides: Record<string, unknown> = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}')
