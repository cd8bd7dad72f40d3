import type { Sandbox } from '@sandbox/createSandbox'
import { slotRecords } from '@sandbox/featured-agents/slots'
import { named } from '@sandbox/testing/AgentDriver'
import { openKelvaroApp } from '@sandbox/testing/openKelvaroApp'
import { type FaultScenario, testWithFaults } from '@sandbox/testing/testWithFaults'
import { cleanupAsync, screen } from '@testing-library/react-native'
import {
  FEATURED_AGENT_BOOKING,
  FEATURED_AGENT_BOOKING_CONFIRM,
  FEATURED_AGENT_MANAGE
} from '../../base/constants/screenNames'
import type { FeaturedAgentSlot } from '../../stores/featured-agent/FeaturedAgentSlot'

const tabKey = 'CONDO'

const begin = (isWanted: (slot: FeaturedAgentSlot) => unknown) => async (sandbox: Sandbox) => {
  const app = await openKelvaroApp(sandbox, { done: /booked_not_read|extension\.extended$/ })
  await app.store.balanceCredit.fetchCreditInfo()
  await app.store.featuredAgent.fetchListingSlots(tabKey)
  const slots = () => app.store.featuredAgent.listingData!.CONDO
  const { objectId } = slots().find(isWanted)!
  return { ...app, slot: () => slots().find(each => each.objectId === objectId)! }
}
type World = Awaited<ReturnType<ReturnType<typeof begin>>>

const act = (
  own: Pick<FaultScenario<World>, 'begin' | 'take'>,
  usually: FaultScenario<World>['usually']
): FaultScenario<World> => ({
  ...own,
  stored: ({ agent, sandbox }) => ({
    credits: agent.credits,
    slots: slotRecords(sandbox.world).bookings.map(({ type, objectId, start, end }) => [type, objectId, end - start])
  }),
  end: cleanupAsync,
  usually
})

const isFree = ({ noOfAvailableSlots, bookings }: FeaturedAgentSlot) => noOfAvailableSlots && !bookings?.length

const book = (isReserveAction: boolean, usually: FaultScenario<World>['usually']) =>
  act(
    {
      begin: begin(slot => isFree(slot) && !!slot.slotOpeningDate === isReserveAction),
      async take({ walk, driver, navigation, slot }) {
        await walk(FEATURED_AGENT_BOOKING, () => ({ data: slot(), tabKey, isReserveAction }), [
          'confirm-duration-button'
        ])
        const isBooked = (name = '') => [FEATURED_AGENT_BOOKING_CONFIRM, FEATURED_AGENT_MANAGE].includes(name)
        return driver.waitFor(() => isBooked(navigation.getCurrentRoute()?.name))
      }
    },
    usually
  )

testWithFaults(
  'book a slot',
  book(false, ['POST /featured-agents/v2/propertySpecialist/bookSlot #1: answered with {}'])
)
testWithFaults('reserve a slot', book(true, []))

testWithFaults(
  'extend a slot',
  act(
    {
      begin: begin(({ isExtensible }) => isExtensible),
      async take({ go, driver, slot }) {
        if (!named(/manage\.extension/, 'tab').length) go(FEATURED_AGENT_MANAGE, { data: slot(), tabKey })
        await driver.press(() => named(/manage\.extension/, 'tab'))
        if (screen.queryByText(/extended_title$/)) return true
        await driver.press(() => screen.queryAllByTestId('test-confirm-extension-button'))
        return driver.waitForMessage()
      }
    },
    ['POST /featured-agents/v2/propertySpecialist/extendBooking #1: done, but not answered']
  )
)
