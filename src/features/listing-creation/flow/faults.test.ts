import type { BuildProfile } from '@platform/build/BuildProfile'
import { type FaultScenario, testWithFaults } from '@sandbox/testing/testWithFaults'
import { setPrimaryHeadlineActionAtom } from '../fields/description/descriptionAtoms'
import { setPriceActionAtom } from '../fields/price/priceAtoms'
import { draftOf } from '../posting/testing/openPosting'
import { listingAtom } from './draftAtoms'
import { EditorSimulator } from './testing/EditorSimulator'

const change = (
  market: BuildProfile,
  usually: FaultScenario<EditorSimulator>['usually']
): FaultScenario<EditorSimulator> => ({
  async begin(sandbox) {
    return new EditorSimulator(sandbox, market, draftOf(sandbox, market, { status: 'ACT' }).id)
  },
  async take(editor) {
    await editor.open()
    await editor.walk({
      Price: () => editor.store.set(setPriceActionAtom, { price: '765000' }),
      async Description(step) {
        void editor.store.set(setPrimaryHeadlineActionAtom, 'Call 9123 4567')
        editor.seen.push(await editor.next(step))
        void editor.store.set(
          setPrimaryHeadlineActionAtom,
          market === 'th' ? 'บ้านมุมสวยพร้อมวิว' : 'Corner home with a view'
        )
      }
    })
    await editor.save()
    return true
  },
  stored: editor => editor.stored(),
  shown: ({ store, seen }) => ({ seen, price: store.get(listingAtom)?.priceValue }),
  end: editor => editor.leave(),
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
