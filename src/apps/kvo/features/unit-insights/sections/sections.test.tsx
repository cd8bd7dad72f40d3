import '../../../shell/signedIn'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { NativeScrollEvent } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { BottomSheetDestination } from '../../../kit/bottom-sheet/BottomSheetDestination'
import { Destination } from '../../../kit/bottom-sheet/Destination'
import { GatewayProvider } from '../../../kit/bottom-sheet/Gateway'
import store from '../../../stores/AppStore'
import { StoreProvider } from '../../../stores/StoreProvider'
import { getParentGroupIcon } from './CheckList'
import {
  ProjectDetailsNavigationData,
  ProjectDetailsSectionMapping,
  SaleRentalRadioList,
  UnitDetailsSectionMapping
} from './mappings'
import { refsOf } from './ScrollStore'
import { useListModal } from './useListModal'
import { useScrollToStore } from './useScrollToStore'

const types = [
  { item: 'All 1-Bed', sublist: [{ item: '1 Bed 1 Bath' }] },
  { item: 'All 2-Beds', sublist: [{ item: '2 Bed 1 Bath' }, { item: '2 Bed 2 Bath' }] },
  { item: '5 Bed' }
]
const twoBeds = ['All 2-Beds', '2 Bed 1 Bath', '2 Bed 2 Bath']

test('a group shows whether all, some or none of it is selected', () => {
  const marks = [twoBeds, ['2 Bed 1 Bath'], []].map(selection => getParentGroupIcon(types[1]!, selection))
  expect(marks).toEqual(['checked', 'partial', 'empty'])
})

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 }
}

const selections: unknown[] = []

function Picker({ variant }: { variant: 'radio' | 'check' }) {
  const [isVisible, setVisible] = useState(false)
  const [selection, setSelection] = useState<string[]>([])
  const { ListDropdownComponent, ListModalComponent } = useListModal({
    title: 'Type',
    isVisible,
    setVisible,
    variant,
    data: variant === 'radio' ? SaleRentalRadioList : types,
    selectedValue: selection[0],
    selectedValues: selection,
    onSelect: value => {
      selections.push(value)
      setSelection([value].flat())
    }
  })
  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <GatewayProvider>
        <ListDropdownComponent />
        <ListModalComponent />
        <BottomSheetDestination destination={Destination.App} />
      </GatewayProvider>
    </SafeAreaProvider>
  )
}

test('selecting an option closes a radio list, but not a check list', async () => {
  jest.useFakeTimers()
  const { unmount } = render(<Picker variant="radio" />)
  fireEvent.press(screen.getByRole('button', { name: 'Type' }))
  fireEvent.press(screen.getByText('Rent'))
  await act(() => jest.advanceTimersByTimeAsync(400))
  expect(screen.queryByText('Sale')).toBeNull()
  screen.getByRole('button', { name: 'Type: Rent' })
  unmount()

  render(<Picker variant="check" />)
  fireEvent.press(screen.getByRole('button', { name: 'Type' }))
  fireEvent.press(screen.getByText('All 2-Beds'))
  expect(screen.getByRole('checkbox', { name: '2 Bed 2 Bath' })).toBeChecked()
  fireEvent.press(screen.getByText('1 Bed 1 Bath'))
  expect(selections).toEqual(['Rent', twoBeds, ['1 Bed 1 Bath']])
  jest.useRealTimers()
})

test('selects the section at which scrolling stops', async () => {
  const { scrollStore } = store
  const { ProjectOverview, Pricing, SimilarUnits } = refsOf(ProjectDetailsSectionMapping)
  const placeSection = (ref: object, top: number) =>
    Object.assign(ref, {
      current: { measureLayout: (_page: unknown, callback: (x: number, y: number) => void) => callback(0, top) }
    })
  placeSection(ProjectOverview.ProjectOverview, 0)
  placeSection(ProjectOverview.ProjectDetails, 300)
  placeSection(Pricing.PastTransactions, 1500)
  placeSection(SimilarUnits.SimilarUnits, 2400)
  placeSection(SimilarUnits.RecentlyTransacted, 2460)
  Object.assign(scrollStore.scrollViewRef, { current: { getInnerViewRef: () => ({}) } })
  scrollStore.initializeScrollRefs(ProjectDetailsSectionMapping)
  const stopScrollingAt = async (y: number) => {
    const sizes = { contentSize: { height: 2800 }, layoutMeasurement: { height: 700 } }
    await scrollStore.selectVisibleSection({ contentOffset: { y }, ...sizes } as NativeScrollEvent)
    return scrollStore.selectedSection
  }
  expect(await stopScrollingAt(299)).toBe('Project Details')
  expect(await stopScrollingAt(1400)).toBe('Project Details')
  expect(await stopScrollingAt(2100)).toBe('Recently Transacted')
  expect(await stopScrollingAt(0)).toBe('Project Overview')
  // This section is selected in the dropdown, but can't scroll up to the top edge.
  scrollStore.setSelectedSection('Similar Units')
  expect(await stopScrollingAt(2100)).toBe('Similar Units')
})

test('every page starts at its first section', () => {
  let page: ReturnType<typeof useScrollToStore>
  const Page = observer(({ mapping }: { mapping: typeof UnitDetailsSectionMapping }) => {
    page = useScrollToStore(mapping)
    return null
  })
  const open = (mapping: object) =>
    render(
      <StoreProvider>
        <Page mapping={mapping as typeof UnitDetailsSectionMapping} />
        <Page mapping={mapping as typeof UnitDetailsSectionMapping} />
      </StoreProvider>
    )
  open(UnitDetailsSectionMapping)
  expect(page!.selectedSection).toBe('Unit Overview')
  act(() => page.setShowModal(true))
  act(() => page.onSectionSelect('Past Transactions'))
  expect([page!.selectedSection, page!.showModal]).toEqual(['Past Transactions', false])
  act(() => page.setShowModal(true))
  screen.unmount()
  open(UnitDetailsSectionMapping)
  expect([page!.selectedSection, page!.showModal]).toEqual(['Unit Overview', false])
  screen.unmount()
  open(ProjectDetailsSectionMapping)
  expect(page!.selectedSection).toBe(ProjectDetailsNavigationData[0]?.item)
  expect(store.scrollStore.sectionRefs.Pricing).toBeDefined()
})
