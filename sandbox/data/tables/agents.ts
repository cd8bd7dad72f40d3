import type { Account, Agent, Market } from '../types'

/** Password of all sample agents. */
export const samplePassword = 'Dorvelle1'

const normal: Account = {
  type: 'NORMAL',
  subType: 'AGENT',
  // Code of the subscription package.
  code: 'PREMIER',
  description: 'Agent',
  commercial: true,
  residential: true
}

/** How each kind of sample agent differs from the default. Usernames have the form kind.market@example.com. */
export const kinds = {
  agent: {},
  corporate: { account: { ...normal, type: 'CORPORATE', code: 'CORPORATE', description: 'Corporate agent' } },
  /** Agent with a property developer's account. Can't use the app, because property developers have their own tool. */
  developer: { account: { ...normal, subType: 'DEVELOPER', code: 'DEVELOPER', description: 'Developer' } },
  /** Property developer who can use the app, because only accounts with the code "DEVELOPER" are rejected. */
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
  /** Home seeker, who can't use the app for agents. */
  consumer: { roles: ['CONSUMER'] },
  locked: { isLocked: true },
  /** Agent with two-factor authentication. */
  codes: { codeChannels: ['sms', 'email', 'whatsapp'] },
  /** Agent without listings and leads. */
  new: { isVerified: false },
  /** Agent who can't use Sembrio's app until the e-mail address is confirmed. */
  unverified: { emailVerified: false },
  /** Agent who can't use Sembrio's app, because the subscription package has expired. */
  expired: { package: { code: 'STANDARD', description: 'Standard', ends: '2025-01-31T16:00:00.000Z' } }
} satisfies Record<string, Partial<Agent>>

export type Kind = keyof typeof kinds

/**
 * Credits of Sembrio's sample agents. Some agents pay for everything with ad credits, so they have no listing or
 * featured credits. Agents without a subscription have no credits at all.
 */
export const sembrioCredits = {
  corporate: { adCredit: 420, listingCredit: 0, featuredCredit: 0 },
  codes: { adCredit: 260, universalCredit: 1200, listingCredit: 0, featuredCredit: 0 },
  new: { adCredit: 0, universalCredit: 0, listingCredit: 0, featuredCredit: 0 },
  /** For the agent with hundreds of listings: enough credits to post 50 of them at once. */
  hundreds: { adCredit: 900, listingCredit: 260, featuredCredit: 600 }
}

export const defaultAccount = normal

/** First names of women, so that photos match the names. */
export const women = new Set(
  (
    'Salmah,Grace,Hannah,Melissa,Denise,Cheryl,Amelia,Aisyah,Norhayati,Pavitra,Mei Ching,Rosnah,Elaine,Suhaila,' +
    'Kanokwan,Wanida,Nida,Araya,Jaruwan,Lalita,Apinya,Joanne,Azura,Wen Li,Shanti,Karen,' +
    'Rachel,Irene,Nurul,Sharifah,Malee,Siriporn,Nadia,Kavita,Siew Ling,Nur Aina,Letchumi,Farah'
  ).split(',')
)

/**
 * Agents whose listings are created at their first sign-in, because creating them at every start would take too long.
 */
export const lazyAgents = {
  few: { listings: 3, leads: 0 },
  hundreds: { listings: 300, leads: 48 },
  thousands: { listings: 5000, leads: 2000 }
}

export type LazyAgentKind = keyof typeof lazyAgents

/**
 * Names of the agents whose listings are only created at their first sign-in. These agents are added last, so that all
 * others keep their IDs.
 */
export const lazyAgentNames: Partial<Record<Market, Record<LazyAgentKind, [string, string]>>> = {
  sg: { few: ['Rachel', 'Sim'], hundreds: ['Gary', 'Teo'], thousands: ['Irene', 'Chua'] },
  my: { few: ['Nurul', 'Hassan'], hundreds: ['Kelvin', 'Wong'], thousands: ['Sharifah', 'Omar'] },
  th: { few: ['Malee', 'Boonmee'], hundreds: ['Anucha', 'Phromsri'], thousands: ['Siriporn', 'Chaiyo'] },
  sembrio: { few: ['Nadia', 'Osman'], hundreds: ['Dennis', 'Liew'], thousands: ['Kavita', 'Suppiah'] }
}

/** Names of a large group of agents: one agent for each combination of a first and a last name. */
export const crowdNames = {
  first: ['Amir', 'Siew Ling', 'Prakash', 'Nur Aina', 'Wei Jie', 'Letchumi', 'Hafiz', 'Chee Keong', 'Farah', 'Ganesh'],
  last: ['Abdullah', 'Chong', 'Ramasamy', 'Ismail', 'Lau', 'Muniandy', 'Othman', 'Phua', 'Zainal', 'Teoh']
}

/** First and last names of the sample agents. Colleagues never sign in, but other agents see them. */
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
