import type { Account, Agent, Market } from '../types'

/** The same for every sample agent. */
export const samplePassword = 'Dorvelle1'

const normal: Account = {
  type: 'NORMAL',
  subType: 'AGENT',
  // The package.
  code: 'PREMIER',
  description: 'Agent',
  commercial: true,
  residential: true
}

/** What each kind of sample agent has of its own; its user name is kind.market@example.com. */
export const kinds = {
  agent: {},
  corporate: { account: { ...normal, type: 'CORPORATE', code: 'CORPORATE', description: 'Corporate agent' } },
  /** Refused: developers have a tool of their own. */
  developer: { account: { ...normal, subType: 'DEVELOPER', code: 'DEVELOPER', description: 'Developer' } },
  /** Uses the app: only the code "DEVELOPER" is refused. */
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
  /** Refused: an account of somebody who looks for a home. */
  consumer: { roles: ['CONSUMER'] },
  locked: { isLocked: true },
  /** Signs in with a code besides the password. */
  codes: { codeChannels: ['sms', 'email', 'whatsapp'] },
  /** Has neither listings nor leads. */
  new: { isVerified: false },
  /** Refused by Sembrio until the address is confirmed. */
  unverified: { emailVerified: false },
  /** Refused by Sembrio: the package has run out. */
  expired: { package: { code: 'STANDARD', description: 'Standard', ends: '2025-01-31T16:00:00.000Z' } }
} satisfies Record<string, Partial<Agent>>

export type Kind = keyof typeof kinds

/** With credit flattening there are no listing and featured credits any more. Without a subscription there are none. */
export const sembrioCredits = {
  corporate: { adCredit: 420, listingCredit: 0, featuredCredit: 0 },
  codes: { adCredit: 260, universalCredit: 1200, listingCredit: 0, featuredCredit: 0 },
  new: { adCredit: 0, universalCredit: 0, listingCredit: 0, featuredCredit: 0 },
  /** Enough for 50 listings at once. */
  hundreds: { adCredit: 900, listingCredit: 260, featuredCredit: 600 }
}

export const usualAccount = normal

/** Their pictures are drawn accordingly. */
export const women = new Set(
  (
    'Salmah,Grace,Hannah,Melissa,Denise,Cheryl,Amelia,Aisyah,Norhayati,Pavitra,Mei Ching,Rosnah,Elaine,Suhaila,' +
    'Kanokwan,Wanida,Nida,Araya,Jaruwan,Lalita,Apinya,Joanne,Azura,Wen Li,Shanti,Karen,' +
    'Rachel,Irene,Nurul,Sharifah,Malee,Siriporn,Nadia,Kavita,Siew Ling,Nur Aina,Letchumi,Farah'
  ).split(',')
)

/** Agents whose listings are made when they first sign in: with them, every start would take far longer. */
export const lateAgents = {
  few: { listings: 3, leads: 0 },
  hundreds: { listings: 300, leads: 48 },
  thousands: { listings: 5000, leads: 2000 }
}

export type LateKind = keyof typeof lateAgents

/** They stand behind all others, whose ids are counted. */
export const lateNames: Partial<Record<Market, Record<LateKind, [string, string]>>> = {
  sg: { few: ['Rachel', 'Sim'], hundreds: ['Gary', 'Teo'], thousands: ['Irene', 'Chua'] },
  my: { few: ['Nurul', 'Hassan'], hundreds: ['Kelvin', 'Wong'], thousands: ['Sharifah', 'Omar'] },
  th: { few: ['Malee', 'Boonmee'], hundreds: ['Anucha', 'Phromsri'], thousands: ['Siriporn', 'Chaiyo'] },
  sembrio: { few: ['Nadia', 'Osman'], hundreds: ['Dennis', 'Liew'], thousands: ['Kavita', 'Suppiah'] }
}

/** Each first name with each last name is one more agent. */
export const crowdNames = {
  first: ['Amir', 'Siew Ling', 'Prakash', 'Nur Aina', 'Wei Jie', 'Letchumi', 'Hafiz', 'Chee Keong', 'Farah', 'Ganesh'],
  last: ['Abdullah', 'Chong', 'Ramasamy', 'Ismail', 'Lau', 'Muniandy', 'Othman', 'Phua', 'Zainal', 'Teoh']
}

/** First and last names; colleagues are the agents who only appear beside the signed-in one. */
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
