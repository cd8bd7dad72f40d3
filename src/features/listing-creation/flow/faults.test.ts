import type { BuildProfile } from '@platform/BuildProfile'
import { type FaultScenario, testWithFaults } from '@sandbox/testing/testWithFaults'
import { setPrimaryHeadlineActionAtom } from '../fields/description/descriptionAtoms'
import { setPriceActionAtom } from '../fields/price/priceAtoms'
import { draftOf } from '../posting/testing/openPosting'
import { listingAtom } from './draftAtoms'
import { FlowDesk } from './testing/FlowDesk'

const change = (market: BuildProfile, usually: FaultScenario<FlowDesk>['usually']): FaultScenario<FlowDesk> => ({
  async begin(sandbox) {
    return new FlowDesk(sandbox, market, draftOf(sandbox, market, { status: 'ACT' }).id)
  },
  async take(desk) {
    await desk.open()
    await desk.walk({
      Price: () => desk.store.set(setPriceActionAtom, { price: '765000' }),
      async Description(step) {
        void desk.store.set(setPrimaryHeadlineActionAtom, 'Call 9123 4567')
        desk.seen.push(await desk.next(step))
        void desk.store.set(
          setPrimaryHeadlineActionAtom,
          market === 'th' ? 'บ้านมุมสวยพร้อมวิว' : 'Corner home with a view'
        )
      }
    })
    await desk.save()
    return true
  },
  stored: desk => desk.stored(),
  shown: ({ store, seen }) => ({ seen, price: store.get(listingAtom)?.priceValue }),
  end: desk => desk.leave(),
  usually
})

testWithFaults(
  'change a live listing in Singapore',
  change('sg', ['GET /listings/v5/listings/rules #1: answered with {}'])
)

testWithFaults(
  'change a live listing in Malaysia',
  change('my', ['GET /wrapper-listings/v1/users/profile #1: answered with {}'])
)

testWithFaults(
  'change a live listing in Thailand',
  change('th', ['GET /wrapper-listings/v1/listings/N #2: answered with {}'])
)

testWithFaults(
  'change a live listing of Sembrio',
  change('sembrio', ['PATCH /wrapper-listings/v1/listings/N #1: done, but not answered'])
)
