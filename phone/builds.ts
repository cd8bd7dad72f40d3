import { existsSync, readdirSync } from 'node:fs'

export type Platform = 'ios' | 'android'
export type Market = 'singapore' | 'malaysia' | 'thailand' | 'sembrio'

/** Returns the path of the script that `npm run phones` has built for a phone. */
export function scriptFor(platform: Platform, market: Market): string {
  const folder = `dist/phones/${platform}-${market}/_expo/static/js/${platform}`
  const name = existsSync(folder) && readdirSync(folder).find(each => each.endsWith('.js'))
  if (!name) throw new Error(`There is no bundle for ${platform}-${market}. Run again without --no-build.`)
  return `${folder}/${name}`
}
