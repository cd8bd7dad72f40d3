import type { Account, Agent, Market } from '../types'

/** Password of all sample agents. */
export const samplePassword = 'Dorvelle1'

const normal: Account = {
  type: 'NORMAL',
  subType: 'AGENT',
  // Code of the package.
  code: 'PREMIER',
  description: 'Agent',
  commercial: true,
  residential: true
}

/** How each kind of sample agent differs. User names are kind.market@example.com. */
export const kinds = {
  agent: {},
  corporate: { account: { ...normal, type: 'CORPORATE', code: 'CORPORATE', description: 'Corporate agent' } },
  /** Can't use the app, because developers have their own tool. */
  developer: { account: { ...normal, subType: 'DEVELOPER', code: 'DEVELOPER', description: 'Developer' } },
  /** Can use the app, because only the code "DEVELOPER" is rejected. */
  'corporate-developer': {
    account: {
      ...normal,
      type: 'CORPORATE',
      subType: 'DEVELOPER',
      code: 'CORPORATE_DEVELOPER',
      description: 'Corporate developer',
      commercial: false
    }
  },
  /** Can't use the app, because the account belongs to someone who is looking for a home. */
  consumer: { roles: ['CONSUMER'] },
  locked: { isLocked: true },
  /** Needs a code as well as the password. */
  codes: { codeChannels: ['sms', 'email', 'whatsapp'] },
  /** Has neither listings nor leads. */
  new: { isVerified: false },
  /** Rejected by Sembrio until the e-mail address is confirmed. */
  unverified: { emailVerified: false },
  /** Rejected by Sembrio, because the package has expired. */
  expired: { package: { code: 'STANDARD', description: 'Standard', ends: '2025-01-31T16:00:00.000Z' } }
} satisfies Record<string, Partial<Agent>>

export type Kind = keyof typeof kinds

/** With credit flattening, there are no listing or featured credits. Without a subscription, there are none at all. */
export const sembrioCredits = {
  corporate: { adCredit: 420, listingCredit: 0, featuredCredit: 0 },
  codes: { adCredit: 260, universalCredit: 1200, listingCredit: 0, featuredCredit: 0 },
  new: { adCredit: 0, universalCredit: 0, listingCredit: 0, featuredCredit: 0 },
  /** Enough for 50 listings at once. */
  hundreds: { adCredit: 900, listingCredit: 260, featuredCredit: 600 }
}

export const defaultAccount = normal

/** First names of women, for matching portraits. */
export const women = new Set(
  (
    'Salmah,Grace,Hannah,Melissa,Denise,Cheryl,Amelia,Aisyah,Norhayati,Pavitra,Mei Ching,Rosnah,Elaine,Suhaila,' +
    'Kanokwan,Wanida,Nida,Araya,Jaruwan,Lalita,Apinya,Joanne,Azura,Wen Li,Shanti,Karen,' +
    'Rachel,Irene,Nurul,Sharifah,Malee,Siriporn,Nadia,Kavita,Siew Ling,Nur Aina,Letchumi,Farah'
  ).split(',')
)

/** Agents whose listings are created when they first sign in, because every start would take much longer with them. */
export const lazyAgents = {
  few: { listings: 3, leads: 0 },
  hundreds: { listings: 300, leads: 48 },
  thousands: { listings: 5000, leads: 2000 }
}

export type LazyAgentKind = keyof typeof lazyAgents

/** Added after all other agents, so that the others keep their IDs. */
export const lazyAgentNames: Partial<Record<Market, Record<LazyAgentKind, [string, string]>>> = {
  sg: { few: ['Rachel', 'Sim'], hundreds: ['Gary', 'Teo'], thousands: ['Irene', 'Chua'] },
  my: { few: ['Nurul', 'Hassan'], hundreds: ['Kelvin', 'Wong'], thousands: ['Sharifah', 'Omar'] },
  th: { few: ['Malee', 'Boonmee'], hundreds: ['Anucha', 'Phromsri'], thousands: ['Siriporn', 'Chaiyo'] },
  sembrio: { few: ['Nadia', 'Osman'], hundreds: ['Dennis', 'Liew'], thousands: ['Kavita', 'Suppiah'] }
}

/** Each combination of a first and a last name is one agent. */
export const crowdNames = {
  first: ['Amir', 'Siew Ling', 'Prakash', 'Nur Aina', 'Wei Jie', 'Letchumi', 'Hafiz', 'Chee Keong', 'Farah', 'Ganesh'],
  last: ['Abdullah', 'Chong', 'Ramasamy', 'Ismail', 'Lau', 'Muniandy', 'Othman', 'Phua', 'Zainal', 'Teoh']
}

/** First and last names. Colleagues never sign in, but appear next to the agent who does. */
export const names: Record<Market, Record<Kind, [string, string]> & { colleagues: [string, string][] }> = {
  sg: {
    agent: ['Grace', 'Tan'],
    corporate: ['Marcus', 'Lim'],
    developer: ['Hannah', 'Chew'],
    'corporate-developer': ['Adrian', 'Seah'],
    consumer: ['Joel', 'Ang'],
    locked: ['Farid', 'Hamzah'],
    codes: ['Melissa', 'Wong'],
    new: ['Kumar', 'Selvam'],
    unverified: ['Denise', 'Poh'],
    expired: ['Leonard', 'Ho'],
    colleagues: [
      ['Benjamin', 'Foo'],
      ['Cheryl', 'Neo'],
      ['Suresh', 'Nathan'],
      ['Amelia', 'Quek'],
      ['Zul', 'Ariffin']
    ]
  },
  my: {
    agent: ['Aisyah', 'Karim'],
    corporate: ['Jason', 'Loh'],
    developer: ['Norhayati', 'Salleh'],
    'corporate-developer': ['Steven', 'Khoo'],
    consumer: ['Pavitra', 'Rajan'],
    locked: ['Iskandar', 'Latif'],
    codes: ['Mei Ching', 'Yong'],
    new: ['Daniel', 'Anthony'],
    unverified: ['Rosnah', 'Idris'],
    expired: ['Salmah', 'Yunus'],
    colleagues: [
      ['Hakim', 'Roslan'],
      ['Elaine', 'Cheah'],
      ['Vijay', 'Krishnan'],
      ['Suhaila', 'Bakar'],
      ['Alvin', 'Tee']
    ]
  },
  th: {
    agent: ['Kanokwan', 'Srisai'],
    corporate: ['Prasit', 'Limthong'],
    developer: ['Wanida', 'Kongdee'],
    'corporate-developer': ['Thaksin', 'Ruangrit'],
    consumer: ['Nida', 'Saelim'],
    locked: ['Chatchai', 'Ploysri'],
    codes: ['Araya', 'Thepsiri'],
    new: ['Tanin', 'Wongsa'],
    unverified: ['Jaruwan', 'Meesuk'],
    expired: ['Preecha', 'Sukjai'],
    colleagues: [
      ['Pakorn', 'Vichit'],
      ['Lalita', 'Charoen'],
      ['Sompong', 'Yodrak'],
      ['Apinya', 'Nuchsiri'],
      ['Marc', 'Girard']
    ]
  },
  sembrio: {
    agent: ['Aisyah', 'Karim'],
    corporate: ['Jason', 'Loh'],
    developer: ['Hisham', 'Mokhtar'],
    'corporate-developer': ['Joanne', 'Sim'],
    consumer: ['Ravi', 'Chandran'],
    locked: ['Azura', 'Mansor'],
    codes: ['Wen Li', 'Gan'],
    new: ['Fikri', 'Jalil'],
    unverified: ['Shanti', 'Devi'],
    expired: ['Gopal', 'Menon'],
    colleagues: [
      ['Ridzuan', 'Halim'],
      ['Karen', 'Ooi'],
      ['Saravanan', 'Pillay']
    ]
  }
}
