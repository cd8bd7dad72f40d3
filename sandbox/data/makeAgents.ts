import { randomFrom } from './random'
import type { SampleSource } from './SampleSource'
import { crowdNames, defaultAccount, kinds, lazyAgentNames, names, sembrioCredits, women } from './tables/agents'
import type { CountryTables } from './tables/CountryTables'
import type { Agency, Agent, Country, Market } from './types'

const day = 24 * 3600 * 1000

const firstIds: Record<Market, number> = { sg: 510001, my: 520001, th: 530001, sembrio: 540001 }

const packages = [
  { code: 'PREMIUM', description: 'Premium' },
  { code: 'ADVANCE', description: 'Advance' },
  { code: 'STANDARD', description: 'Standard' }
]

const licences: Record<Country, (serial: number) => string> = {
  sg: serial => `R0${61200 + serial}${'ABCDEFGHJK'[serial % 10]}`,
  my: serial => `REN ${41200 + serial}`,
  th: () => ''
}

const introduction = (name: string, families: number) => `${name} has helped ${families} families move and knows`
const introductions: Record<Country, (name: string, families: number) => string> = {
  sg: (...args) => `${introduction(...args)} city condominiums and HDB upgraders.`,
  my: (...args) => `${introduction(...args)} family homes in the Klang Valley.`,
  th: (_, families) => `ช่วยมาแล้ว ${families} ครอบครัวให้ได้บ้านที่ใช่ เชี่ยวชาญคอนโดกรุงเทพฯ ตามแนวรถไฟฟ้า BTS และ MRT`
}

export function makeAgents({ tables, now, picture }: SampleSource, market: Market, agencies: Agency[]): Agent[] {
  const country: Country = market === 'sembrio' ? 'my' : market
  const { colleagues, ...samples } = names[market]
  const named = ([kind, name]: [string, [string, string]]) => ({
    name,
    username: `${kind}.${market}@example.com`,
    kind
  })
  const people = [
    ...Object.entries(samples).map(named),
    ...colleagues.map(name => ({ name, username: `${name.join('.').toLowerCase()}@example.com`, kind: undefined })),
    ...Object.entries(lazyAgentNames[market] ?? {}).map(named)
  ]
  if (market === 'sembrio') {
    const inFirst = people.filter((_, index) => index % agencies.length === 0).length
    people.push(...crowd(100 - inFirst))
  }
  return people.map(({ name: [firstName, lastName], username, kind }, index) => {
    const random = randomFrom(username)
    const id = firstIds[market] + index
    const otherId = otherBrandId(market, kind, index)
    return {
      id,
      userId: id + 90_000,
      umstId: `um-${id}`,
      market,
      country,
      brand: market === 'sembrio' ? 'sbo' : 'kvo',
      otherBrandId: otherId,
      username,
      email: username,
      emailVerified: true,
      firstName,
      lastName,
      fullName: `${firstName} ${lastName}`,
      phone: phoneNumber(tables, index + (market === 'sembrio' && !otherId ? 150 : 100)),
      photo: picture(women.has(firstName) ? 'woman' : 'man', `${firstName}-${lastName}`.replace(' ', '-')),
      jobTitle: random.pick(['Associate Director', 'Senior Associate', 'Real Estate Negotiator']),
      about: introductions[country](firstName, random.between(40, 320)),
      licence: licences[country](index + (firstIds[market] % 1000)),
      agencyId: agencies[isFromCrowd(username) ? 0 : index % agencies.length]!.id,
      roles: ['AGENT'],
      account: defaultAccount,
      package: {
        ...packages[index % packages.length]!,
        ends: new Date(now + random.between(60, 300) * day).toISOString()
      },
      credits: {
        adCredit: random.between(40, 900),
        // Derived from the name only, because a person's accounts on both marketplaces share these credits.
        universalCredit: randomFrom(`${firstName} ${lastName}`).between(100, 2400),
        primeCredit: randomFrom(`prime ${username}`).between(400, 1600),
        listingCredit: randomFrom(`listing ${username}`).between(30, 60),
        featuredCredit: randomFrom(`featured ${username}`).between(60, 120),
        ...(market === 'sembrio' && sembrioCredits[kind as keyof typeof sembrioCredits])
      },
      codeChannels: [],
      isLocked: false,
      isVerified: true,
      joined: new Date(now - random.between(300, 3600) * day).toISOString(),
      ...(kind && kinds[kind as keyof typeof kinds]),
      // Sembrio's sign-in needs no code.
      ...(market === 'sembrio' && { codeChannels: [] }),
      ...(username === 'few.sembrio@example.com' && {
        package: { ...packages[1]!, ends: new Date(now + 7 * day).toISOString() }
      })
    } satisfies Agent as Agent
  })
}

/** Creates agents without listings or leads, who all belong to the same agency. */
const crowd = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const { first, last } = crowdNames
    const name: [string, string] = [first[index % first.length]!, last[Math.floor(index / first.length) % last.length]!]
    return { name, username: `crowd.${index + 1}@example.com`, kind: undefined }
  })

export const isFromCrowd = (username: string) => username.startsWith('crowd.')

/** Returns the ID of the agent's account on Malaysia's other marketplace. Only the first two agents have one. */
function otherBrandId(market: Market, kind: string | undefined, index: number): number | undefined {
  if (kind !== 'agent' && kind !== 'corporate') return undefined
  return market === 'my' ? firstIds.sembrio + index : market === 'sembrio' ? firstIds.my + index : undefined
}

export function phoneNumber({ phone }: CountryTables, serial: number): string {
  const digits = phone.split('#').length - 1
  return phone.replace(/#+/, String(serial).padStart(digits, '0').slice(-digits))
}
