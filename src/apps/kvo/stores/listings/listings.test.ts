import { crashReports } from '@platform/crashReports'
import { networkState } from '@platform/networkState'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { autorun } from 'mobx'
import type { AppStore } from '../AppStore'
import type { Listings } from './Listings'

const sandbox = freshSandbox()
jest.spyOn(crashReports, 'report').mockReturnValue('')
const list = '/bff/v1/listingManagement'

let store: AppStore
let listings: Listings
const open = async (username?: string) => {
  store = await signedInStore(username)
  listings = store.listings
  await listings.fetchListing({ fetchNew: true })
}

const ids = (rows: readonly { id: number }[] = listings.data) => rows.map(({ id }) => id)
const active = () =>
  sandbox()
    .world.listingsOf(Number(store.auth.data!.user.agentId))
    .filter(({ status }) => status === 'ACT')
const sent = (path: string) => sandbox().requests.filter(each => each.path === path)
const nextTurn = () => new Promise(resolve => setTimeout(resolve))
const offline = () => jest.spyOn(networkState, 'fetch').mockResolvedValue({ isConnected: false } as never)

test('pages follow each other until all listings are there', async () => {
  await open()
  expect([listings.data.length, listings.dataTotal]).toEqual([20, active().length])
  while (listings.fetchInfo.hasMoreData) await listings.fetchListing({ fetchNew: false })
  expect(new Set(ids())).toEqual(new Set(ids(active())))
  expect([listings.data.length, listings.fetchInfo.displayedAmount]).toEqual([active().length, active().length])
  const requests = sent(list).length
  await listings.fetchListing()
  expect(sent(list).length).toBe(requests)
})
