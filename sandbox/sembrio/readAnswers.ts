import { isDeepStrictEqual } from 'node:util'
import { getEmbedAddress } from '@core/embedded-video/getEmbedAddress'
import type { Place } from '../data/types'
import type { World } from '../data/World'
import { drawings } from '../drawings'
import { nextMediaId } from '../listings/media'
import { storedFile } from '../uploads/files'
import type { Answers, Extension, HomeLocation, Picture, Texts } from './answers'
import { lists } from './references'
import { Rejection } from './SchemaPart'

interface LevelInput {
  id?: string | null
  nanoId?: string | null
  text?: Texts | null
}
interface LocationInput {
  level1?: LevelInput | null
  level2?: LevelInput | null
  level3?: LevelInput | null
  level5?: LevelInput | null
  address?: Texts | null
  postalCode?: string | null
  block?: string | null
  unit?: string | null
  floor?: string | null
  latitude?: number | null
  longitude?: number | null
  hideUnitFloor?: boolean | null
}
interface PictureInput {
  path?: string | null
  url?: string | null
  fullPath?: string | null
  width?: number | null
  height?: number | null
  caption?: Texts | null
}

/** A listing as Sembrio's listing editors send it. Missing fields stay unchanged, and `null` clears them. */
export type ListingInput = {
  [N in Exclude<keyof Answers, 'location' | 'extension' | 'images' | 'floorPlans' | 'photo360s' | 'videos'>]?:
    | Answers[N]
    | null
} & {
  location?: LocationInput | null
  extension?: Partial<Extension> | null
  images?: PictureInput[] | null
  floorPlans?: PictureInput[] | null
  photo360s?: PictureInput[] | null
  videos?: { id?: string | null; url?: string | null }[] | null
}

const invalid = (code: string, message: string) => new Rejection(400, [code], message)

const limits = { images: 40, floorPlans: 5, photo360s: 15 }
const maxLengths = { title: 150, description: 5000 }
export const maxDescription = maxLengths.description

/** Matches texts that exclude people by origin. "racistword" stands for the many words of a real list. */
const bannedWords = /\b(racistword|(chinese|malays?|indians?) only|no (chinese|malays?|indians?))\b/i
const maxTownship = 50

/** Returns the service's error codes for invalid texts. */
export function textErrors({ title, description, location }: ListingInput): string[] {
  const errors = (['title', 'description'] as const).flatMap(name => {
    const texts = Object.values({ title, description }[name] ?? {}).map(text => text ?? '')
    return [
      ...(texts.some(text => text.length > maxLengths[name]) ? [`${name.toUpperCase()}_EXCEED_MAX_LENGTH`] : []),
      ...(texts.some(text => bannedWords.test(text)) ? [`${name.toUpperCase()}_CONTAINS_RACIST_WORD`] : [])
    ]
  })
  const township = location?.level3?.text?.en_GB
  const isTownship =
    !township || (/\p{L}/u.test(township) && township.length < maxTownship && !bannedWords.test(township))
  return isTownship ? errors : [...errors, 'TOWNSHIP_NOT_ALLOWED']
}

const idOf = (level?: LevelInput | null) => level?.id || level?.nanoId?.replace(/^n-/, '')
const enteredName = (level?: LevelInput | null) => level?.text?.en_GB?.trim() || null
const textOf = (texts?: Texts | null) => texts?.en_GB?.trim() || null

/** Returns the place selected at that level, if any. */
function placeFor(world: World, input: LevelInput | null | undefined, level: Place['level']): Place | undefined {
  const id = idOf(input)
  if (!id) return undefined
  const place = world.places.get(id)
  if (place?.country !== 'my' || place.level !== level) throw invalid('INVALID_LOCATION', `"${id}" is no ${level}`)
  return place
}

function readPlaces(world: World, current: HomeLocation, input: LocationInput) {
  const selectedLevel = (level: Place['level']): LevelInput | undefined => {
    const place = current.placeId ? world.placeOfLevel(current.placeId, level) : undefined
    return place && { id: place.id }
  }
  const {
    level1 = selectedLevel('state'),
    level2 = selectedLevel('city'),
    level3 = selectedLevel('township') ?? { text: { en_GB: current.township } },
    level5 = current.projectId ? { id: String(current.projectId) } : { text: { en_GB: current.lot } }
  } = input
  const state = placeFor(world, level1, 'state')
  const city = placeFor(world, level2, 'city')
  const name = enteredName(level3)
  const township =
    placeFor(world, level3, 'township') ??
    world.places.find(each => each.parentId === city?.id && each.level === 'township' && each.name.en === name)
  const projectId = idOf(level5)
  const known = projectId ? world.projects.get(projectId) : undefined
  if (projectId && (known?.country !== 'my' || known.isUnverified)) {
    throw invalid('INVALID_LOCATION', `"${projectId}" is no building`)
  }
  const placeId = known?.placeId ?? township?.id ?? city?.id ?? state?.id ?? null
  const around = placeId ? world.placesAbove(placeId) : []
  if ([state, city, township].some(place => place && !around.includes(place))) {
    throw invalid('INVALID_LOCATION', 'The places do not contain each other')
  }
  return {
    placeId,
    projectId: known?.id ?? null,
    township: known || township ? null : name,
    lot: known ? null : enteredName(level5)
  }
}

function readLocation(world: World, current: HomeLocation, input: LocationInput): HomeLocation {
  const { address, postalCode, block, unit, floor, latitude, longitude, hideUnitFloor } = input
  const text = (sent: string | null | undefined, old: string | null) =>
    sent === undefined ? old : sent?.trim() || null
  const number = (sent: number | null | undefined, old: number | null) => (sent === undefined ? old : sent)
  return {
    ...readPlaces(world, current, input),
    address: address === undefined ? current.address : textOf(address),
    postalCode: text(postalCode, current.postalCode),
    block: text(block, current.block),
    unit: text(unit, current.unit),
    floor: text(floor, current.floor),
    latitude: number(latitude, current.latitude),
    longitude: number(longitude, current.longitude),
    hideUnitFloor: hideUnitFloor ?? current.hideUnitFloor
  }
}

/** Returns whether the image service has an image at that path. */
function isStored(world: World, path: string) {
  const [, root, ...rest] = path.split('?')[0]!.split('/')
  if (root === 'media' && rest[0] === 'files') return storedFile(world, rest.slice(1).join('/')) !== undefined
  return root === 'pictures' && rest[0]! in drawings && rest.length === 2
}

function readPictures(
  world: World,
  current: readonly Picture[],
  sent: readonly PictureInput[],
  most: number
): Picture[] {
  if (sent.length > most) throw invalid('TOO_MANY_IMAGES', `At most ${most} images are allowed`)
  return sent.map(({ path: name, url, fullPath, width, height, caption }) => {
    const address = name || fullPath || url || ''
    const path = address.replace(/^https?:\/\/[^/]+/, '').replace(/^(?!\/)/, '/')
    const known = current.find(each => each.path === path)
    if (!known && !isStored(world, path)) throw invalid('IMAGE_NOT_FOUND', `There is no image "${address}"`)
    const { en_GB = known?.caption.en_GB ?? '', ms_MY = known?.caption.ms_MY ?? en_GB } = caption ?? {}
    return {
      id: known?.id ?? nextMediaId(world),
      path,
      width: width ?? known?.width ?? 1200,
      height: height ?? known?.height ?? 900,
      caption: { en_GB, ms_MY }
    }
  })
}

function readVideos(world: World, current: Answers['videos'], sent: NonNullable<ListingInput['videos']>) {
  return sent.flatMap(({ id, url }) => {
    // Skip empty URLs, because the app also sends empty fields.
    if (!url?.trim()) return []
    const known = current.find(each => each.url === url)
    if (known) return known
    const isYouTubeVideo =
      url.startsWith('https://') && getEmbedAddress(url)?.startsWith('https://www.youtube.com/embed/')
    if (!isYouTubeVideo) throw invalid('INVALID_VIDEO', `"${url}" is not a YouTube video`)
    return { id: current.some(each => each.id === id) ? id! : String(nextMediaId(world)), url }
  })
}

const { propertyDirections: directionCode, tenures: tenureCode, measurements: grossAreaMeasurementCode } = lists
const coded = {
  ...{ directionCode, tenureCode, grossAreaMeasurementCode, channelCode: lists.channels, storeyCode: lists.storeys },
  propertyTypeCode: lists.propertyTypes,
  propertyGroupTypeCode: lists.propertyGroupTypes,
  propertyCategoryTypeCode: lists.propertyCategoryTypes,
  // -1 stands for "prefer not to say" in the app.
  unitTypeCode: [...lists.unitTypes, { code: -1 }],
  conditionCodes: lists.conditions,
  unitFeatureCodes: lists.unitFeatures,
  buildingFacilityCodes: lists.buildingFacilities,
  titleTypeCode: lists.titleTypes,
  landTitleTypeCode: lists.landTitleTypes,
  occupancyCode: lists.occupancies
}

function requireKnownCodes(input: object) {
  for (const [name, list] of Object.entries(coded)) {
    const codes = [(input as Record<string, unknown>)[name] ?? []].flat()
    const unknown = codes.find(code => !list.some(each => each.code === code))
    if (unknown !== undefined) throw invalid('INVALID_CODE', `${name} cannot be ${unknown}`)
  }
}

/** Returns the new date. If only the time differs, keeps the current date. */
function readDate(current: string | null, sent: string | null | undefined): string | null {
  if (sent === undefined) return current
  if (!sent) return null
  const date = new Date(sent)
  if (Number.isNaN(date.getTime())) throw invalid('INVALID_CODE', `"${sent}" is no date`)
  return current?.slice(0, 10) === date.toISOString().slice(0, 10) ? current : date.toISOString()
}

/**
 * Returns the listing's fields after a change. Throws if a changed value is invalid. Unchanged values aren't validated.
 */
export function readAnswers(world: World, current: Answers, input: ListingInput): Answers {
  const next = { ...current }
  const { location, extension, images, floorPlans, photo360s, videos, title, description, ...plain } = input
  requireKnownCodes(plain)
  requireKnownCodes(extension ?? {})
  for (const [name, value] of Object.entries(plain)) {
    if (name in current && value !== undefined)
      Object.assign(next, { [name]: value ?? (name.endsWith('Codes') ? [] : null) })
  }
  for (const name of ['salePrice', 'rentPrice', 'maintenanceFee'] as const) {
    if (!next[name]?.fixed) next[name] = null
  }
  next.listingRefNo = next.listingRefNo?.trim() || null
  next.auctionDate = next.isAuction ? readDate(current.auctionDate, input.auctionDate) : null
  if (extension) {
    const availableDate = readDate(current.extension.availableDate, extension.availableDate)
    next.extension = { ...current.extension, ...withoutMissing(extension), availableDate }
  }
  if (title !== undefined) next.title = { ...current.title, ...withoutMissing(title ?? {}) }
  if (description !== undefined) next.description = { ...current.description, ...withoutMissing(description ?? {}) }
  if (location) next.location = readLocation(world, current.location, location)
  if (images !== undefined) next.images = readPictures(world, current.images, images ?? [], limits.images)
  if (floorPlans !== undefined) {
    next.floorPlans = readPictures(world, current.floorPlans, floorPlans ?? [], limits.floorPlans)
  }
  if (photo360s !== undefined)
    next.photo360s = readPictures(world, current.photo360s, photo360s ?? [], limits.photo360s)
  if (videos !== undefined) next.videos = readVideos(world, current.videos, videos ?? [])

  const errors = textErrors({
    title: isDeepStrictEqual(next.title, current.title) ? null : next.title,
    description: isDeepStrictEqual(next.description, current.description) ? null : next.description,
    location: next.location.township === current.location.township ? null : location
  })
  if (errors.length > 0) throw new Rejection(400, errors, 'The texts break a rule')
  return next
}

const withoutMissing = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Partial<T>
