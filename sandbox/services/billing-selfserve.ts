import type { AccountManager } from '@service/billing-selfserve/BillingSelfserveApi'
import type { Country } from '../data/types'
import { errorResponse, service } from '../service'

const managers: Record<Country, { name: string; email: string; mobile: string }> = {
  sg: { name: 'Vanessa Chia', email: 'vanessa.chia@dorvelle.example', mobile: '+6500000101' },
  my: { name: 'Azlan Hashim', email: 'azlan.hashim@dorvelle.example', mobile: '+60300000101' },
  th: { name: 'Siriporn Dechakul', email: 'siriporn.dechakul@dorvelle.example', mobile: '+6620000101' }
}

export const billingSelfserve = service()

billingSelfserve.get('/v1/account-manager/:umstId', c => {
  const { agent } = c.var
  // New agents don't have an account manager yet.
  if (c.req.param('umstId') !== agent.umstId || agent.username.startsWith('new.')) {
    return errorResponse(c, 404, 'NOT_FOUND', 'No account manager')
  }
  return c.json({ owner: managers[agent.country] } satisfies AccountManager)
})
