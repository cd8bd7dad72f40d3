import type { FieldName } from '@core/database/FieldName'
import { BuildProfile } from '@platform/build/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { apiModules } from '@service/apiModules'
import { ProjectDetailsApi } from '@service/project-details/ProjectDetailsApi'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import { fieldsVisibility, flagOf } from './fieldsVisibility'
import { ListingRepository } from './ListingRepository'
import { squareMetres } from './thaiLand'

const sandbox = freshSandbox()

afterEach(() => jest.restoreAllMocks())

/** Normalizes a value: open answers, codes and the order of texts come in different forms. */
function normalize(value: unknown): unknown {
  if (Array.isArray(value)) {
    const items = value.map(normalize) as { locale?: string }[]
    return items.length > 0 ? items.sort((a, b) => (b?.locale ?? '').localeCompare(a?.locale ?? '')) : undefined
  }
  if (typeof value === 'number') return String(value)
  if (isThaiLand(value)) return { squareMetres: value.value * squareMetres[value.unit]! }
  if (typeof value !== 'object' || value === null) return value === null || value === false ? undefined : value
  const members = Object.entries(value)
    .map(([name, each]) => [name, normalize(each)])
    .filter(([, each]) => each !== undefined)
  return members.length > 0 ? Object.fromEntries(members) : undefined
}

const isThaiLand = (value: unknown): value is { value: number; unit: string } =>
  typeof value === 'object' && value !== null && 'unit' in value && String(value.unit) in squareMetres

const markets = ['sg', 'my', 'th', 'sembrio'] as const
type Market = (typeof markets)[number]

function signIn(market: Market) {
  jest.replaceProperty(BuildProfile, 'current', market)
  const username = `agent.${market}@example.com`
  const container = signedInContainer(sandbox(), username, ...apiModules)
  const listings = container.get(ListingRepository)
  const visibilityOf = async (draft: object) => fieldsVisibility(draft, await listings.getListingConfig())
  return { container, listings, visibilityOf, agent: sandbox().world.agentNamed(username) }
}

type Session = ReturnType<typeof signIn>

async function expectUnchanged(session: Session, id: number, use = async (_draftId: string) => {}) {
  const { container, listings, visibilityOf } = session
  const api = container.get(ListingsApi)
  const before = await api.getListing(id)
  const opened = await listings.prepareListing(id)
  await use(opened.id)
  const draft = await listings.get(opened.id)
  await listings.updateListing(draft, await visibilityOf(draft))
  expect(normalize(await api.getListing(id))).toEqual(normalize(before))
  return opened
}

/** Questions that other answers depend on. */
const choices = {
  updateCategoryType: 'projectCategoryTypeCode',
  updateListingType: 'listingTypeCode',
  updateRentalType: 'unitDetailsRentalType',
  updateAuctionToggled: 'auctionDateToggled',
  choosePropertyType: 'propertyType',
  choosePropertySubType: 'propertySubType',
  chooseNoTownship: 'listingInTownship'
} as const

/** Gives a wrong answer to each question, and then the original one again. */
const answerWrongly =
  ({ listings }: Session) =>
  async (id: string) => {
    const before = await listings.get(id)
    for (const [choose, field] of Object.entries(choices)) {
      const wrong = typeof before[field] === 'boolean' ? !before[field] : 'X'
      for (const answer of [wrong, before[field]]) await listings[choose as keyof typeof choices](id, answer as never)
    }
    for (const level of ['state', 'city', 'district', 'postalCode'] as const) {
      for (const code of ['X', before[level]]) await listings.choosePlace(id, level, code)
    }
  }

test.each(markets)('sample listings opened and saved unchanged: %s', async market => {
  const session = signIn(market)
  for (const { id } of sandbox().world.listingsOf(session.agent.id)) await expectUnchanged(session, id)
})

type Answers = { [W in keyof ListingRepository]?: unknown[] }

const terms: Answers = {
  updateReferenceNumber: ['A-17'],
  updateCobroke: [true],
  updateListerName: ['Mei Tan'],
  updateListerLicense: ['R061201B'],
  updateListerEmail: ['mei@example.com,team@example.com'],
  updatePriceValue: [880_000],
  updatePriceType: ['NEG'],
  updateMaskedLocation: [true],
  updateGoogleMapsPlusCode: ['6PH57VP3+PR'],
  updateDirection: ['NE'],
  updateBumiLot: ['false'],
  updateTitleType: ['S'],
  updateFloorLevel: ['MID']
}
const auction: Answers = { updateAuctionToggled: [true], updateAuction: ['2027-02-01T10:00:00.000Z', 'AUC'] }
const address: Answers = {
  updateAddressBlock: ['12A'],
  updateAddressFloor: ['07'],
  updateAddressUnit: ['11'],
  updateMaskUnitNumber: [true]
}

/** What an agent answers, in the order of the steps. */
const kinds: Record<string, { projectGroup?: string; answers: Answers }> = {
  flat: {
    projectGroup: 'N',
    answers: {
      updateCategoryType: ['R'],
      updateListingType: ['SALE'],
      updatePropertyType: ['N', 'Condominium'],
      updatePropertySubType: ['CONDO', 'Condominium'],
      updatePropertyUnitType: ['CORNER'],
      ...address,
      updateBedroom: [-1],
      updateBathroom: [1],
      updateExtraroom: [0],
      updateFloorSize: [540, 'sqft'],
      updateFurnishing: ['PART'],
      updateFurnishingDetails: ['SOFA,TV'],
      updateFeatures: ['BALCONY,CITYVIEW'],
      updatePriceMaintenanceFee: [320]
    }
  },
  room: {
    projectGroup: 'N',
    answers: {
      updateCategoryType: ['R'],
      updateListingType: ['RENT'],
      updateRentalType: ['ROOM'],
      updateAvailable: ['2027-01-15T00:00:00.000Z'],
      updateLeaseCode: ['1YR', '1 year'],
      updatePropertyType: ['N', 'Condominium'],
      updatePropertySubType: ['CONDO', 'Condominium'],
      updatePropertyUnitType: ['INTER'],
      ...address,
      updateRoomType: ['MASTER'],
      updateRoomSize: [160],
      updateBathroom: [1],
      updateMaxTenants: [2],
      updateTenantGender: ['F'],
      updateOwnerStays: [false],
      updateCookingType: ['LIGHT'],
      updatePetFriendly: [true],
      updateWifiIncluded: [true],
      updateUtilitiesIncluded: [false],
      updateVisitorsAllowed: [true],
      updateTenantEligibility: [true],
      updateFurnishing: ['FULL']
    }
  },
  plot: {
    answers: {
      updateCategoryType: ['R'],
      updateListingType: ['SALE'],
      updateAvailableNow: [true],
      updatePropertyType: ['L', 'Landed'],
      updatePropertySubType: ['RLAND', 'Residential land'],
      updateProjectType: ['unverified'],
      updateLocationText: ['Elm Field'],
      updatePropertyName: ['Elm Field'],
      updateTenure: ['F'],
      updateLandTitleType: ['R'],
      updateProjectAddress: [{ latitude: 1.3, longitude: 103.8 }],
      updateStreet: ['Elm Walk'],
      updatePostalCode: ['54321'],
      updateLandSize: [3200, 'sqft'],
      updateLandWidth: [40],
      updateLandLength: [80]
    }
  },
  office: {
    projectGroup: 'C',
    answers: {
      updateCategoryType: ['C'],
      updateListingType: ['RENT'],
      updateAvailableNow: [true],
      updateLeaseCode: ['3YR', '3 years'],
      updatePropertyType: ['C', 'Commercial'],
      updatePropertySubType: ['OFF', 'Office'],
      updatePropertyUnitType: ['INTER'],
      ...address,
      updateFloorSize: [1200, 'sqft'],
      updateCondition: ['FITTED'],
      updateCentralAirconHours: ['PNTS', true],
      updateElectricityPhase: ['3'],
      updateElectricitySupply: [60],
      updateLiftCargo: [1],
      updateLiftTotalPassenger: [0],
      updateLiftCapacity: [1000],
      updateParkingSpots: [2],
      updateParkingFee: ['S$ 120']
    }
  }
}

/** Differences between the markets. */
const marketAnswers: Record<Market, { plot: Answers; anywhere?: Answers }> = {
  sg: { plot: { updateRegion: ['east'], updateDistrict: ['D15'] } },
  my: {
    plot: {
      updateState: ['my-sgr'],
      updateCity: ['my-sgr-pjy'],
      updateTownship: ['other'],
      updateTownshipText: ['Elm']
    }
  },
  sembrio: { plot: { updateState: ['my-sgr'], updateCity: ['my-sgr-pjy'], updateListingInTownship: [true] } },
  th: {
    plot: {
      updatePropertySubType: ['LAND', 'Land'],
      updateState: ['TH10'],
      updateDistrict: ['TH1039'],
      updateAlternatePropertyName: ['Elm Field Bangkok'],
      updateLandSize: [4800, 'sqm', 'rai']
    },
    anywhere: { updateFloorSize: [54, 'sqm'] }
  }
}

const cases = markets.flatMap(market => Object.keys(kinds).map(kind => [kind, market] as const))

test.each(cases)('a %s of the market "%s" is saved as the agent described it', async (kind, market) => {
  const session = signIn(market)
  const { listings, visibilityOf, container } = session
  const { projectGroup, answers } = kinds[kind]!
  const { id } = await listings.prepareListing()
  const write = async (given: Answers) => {
    for (const [writer, values] of Object.entries(given)) {
      await (listings[writer as 'updateStreet'] as (...args: unknown[]) => Promise<unknown>)(id, ...(values as []))
    }
  }
  await write(answers)
  if (projectGroup) {
    const { world } = sandbox()
    const country = session.agent.country
    const project = world.projects.find(each => each.country === country && each.group === projectGroup)!
    const details = await container.get(ProjectDetailsApi).getProjectDetails(project.id)
    await listings.updateProjectData(id, details, details.addresses[0])
    await write({ updateProjectId: [project.id], updateProjectLocationId: [details.addresses[0]!.id] })
    await write({ updateProjectIsVerified: [true], updateProjectType: ['verified'] })
    const { level1, level2 } = details.addresses[0]!.administrative_levels
    await write({
      updatePropertySubType: [project.typeCode, project.typeName.en],
      updatePostalCode: [project.postalCode],
      updateLocationText: [project.name.en],
      updateRegion: [level1?.code],
      updateDistrict: [details.district_code ?? level2?.code]
    })
  }
  await write(terms)
  if (kind === 'flat' && market !== 'th') await write(auction)
  if (kind === 'plot') await write(marketAnswers[market].plot)
  if (market === 'th' && kind !== 'plot' && kind !== 'room') await write(marketAnswers.th.anywhere!)
  const brand = market === 'sembrio' ? 'sbo' : 'kvo'
  await write({
    updatePrimaryHeadlineText: ['Quiet corner', market === 'th' ? 'th' : 'en', brand],
    updatePrimaryDescriptionText: ['Bright and breezy', market === 'th' ? 'th' : 'en', brand]
  })

  const draft = await listings.get(id)
  const visibility = await visibilityOf(draft)
  await listings.createListing(draft, visibility)
  const saved = await listings.get(id)
  const opened = await expectUnchanged(session, Number(saved.listingId))
  await expectUnchanged(session, Number(saved.listingId), answerWrongly(session))

  const answersOf = (from: object) =>
    Object.fromEntries(
      Object.entries(from)
        .filter(([field]) => visibility[flagOf(field as FieldName)] !== false && !serverFields.test(field))
        .map(([field, value]) => [field, normalize(value)])
    )
  expect(answersOf(opened)).toEqual(answersOf(draft))
})

/** Fields that the server fills in, and the names of codes. */
const serverFields =
  /^(id|listing(Id|Version|EditPermissions)|statusCode|postedOnBrands|media.*|pendingFetchLicense|listerType|projectProperty.*Text)$/
