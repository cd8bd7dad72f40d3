import { graphqlService } from '../graphql'
import { service } from '../service'

export const quarlo = service()

// The queries on transaction data come with the screens that send them.
quarlo.post('/v1/unified-search/graphql', graphqlService('type Query', {}))
quarlo.post('/v2/graphql', graphqlService('type Query', {}))
