import { graphql } from '../graphql'
import { service } from '../service'

/** The queries on transaction data, by the name of the field that each asks for. */
const queries: Parameters<typeof graphql>[0] = {}

export const quarlo = service()

quarlo.on('POST', ['/v1/unified-search/graphql', '/v2/graphql'], graphql(queries))
