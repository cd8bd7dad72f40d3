const codes = [
  'PERMISSION_DENY_USING_CUSTOMER_TOOLS',
  'EXPIRY_CUSTOMER',
  'ERR_MIGRATED_USER',
  'ERR_USER_NOT_FOUND',
  'ERR_INVALID_CREDENTIAL'
] as const

type Codes = { readonly [C in (typeof codes)[number]]: C }

/** Codes for rejected sign-ins. The first two come from the GraphQL service, the others from the accounts service. */
export const ERRORS = Object.freeze(Object.fromEntries(codes.map(code => [code, code]))) as Codes
