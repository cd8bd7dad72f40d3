import { json, number } from './columns'
import { entity, type RecordOf } from './entity'

/** Features that the agent's subscription package includes, by product. */
export interface EntitledProducts {
  readonly [product: string]: { readonly features?: Readonly<Record<string, unknown>> } | undefined
}

const sanitizeProducts = (products: EntitledProducts) => products

export const entitlementsTableSchema = {
  userId: { ...number.required, name: 'user_id', indexed: true },
  products: json(sanitizeProducts)
}

export type EntitlementEntity = RecordOf<typeof entitlementsTableSchema>
export const EntitlementEntity = entity('entitlements', entitlementsTableSchema)
