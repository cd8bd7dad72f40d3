import '../signedIn'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SCOUTVALE_WELCOME_SCREEN, UNIT_INSIGHTS, UNIT_INSIGHTS_STACK } from '../../base/constants/screenNames'
import { idAsText, localeContext } from '../../base/contexts/useLocalize'
import { knownScreens } from '../../base/navigation/knownScreens'
import store, { addStores } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import { toolsScoutvale } from '../images/tools'
import { openURL } from '../links/openURL'
import { DataTools } from './DataTools'
import { ToolsCard } from './ToolsCard'

jest.mock('../links/openURL')

const events: unknown[][] = []
const note = (...event: unknown[]) => void events.push(event)
jest.mocked(openURL).mockImplementation(note)
const expected = {
  scoutvaleStore: { make: () => ({ clear: () => note('clear') }) },
  unitInsightsData: { make: () => ({ setInsightType: (type: string) => note(type) }) }
}

test('agents see only their tools, whose stores are prepared before they open', () => {
  store.features.data = {}
  render(
    <StoreProvider>
      <localeContext.Provider value={{ locale: 'en', formatMessage: idAsText }}>
        <DataTools title="Market data" />
      </localeContext.Provider>
    </StoreProvider>
  )
  expect(screen.toJSON()).toBeNull()
  const titles = () => screen.queryAllByText(/^tools\..*title$/).map(text => text.props.children)
  act(() => {
    store.features.data = { UNIT_INSIGHTS: true }
  })
  // The tool's screens aren't registered yet.
  expect(screen.toJSON()).toBeNull()
  knownScreens.add(UNIT_INSIGHTS_STACK).add(SCOUTVALE_WELCOME_SCREEN)
  act(() => {
    store.features.data = { UNIT_INSIGHTS: true }
  })
  screen.getByText('common.beta')
  expect(titles()).toEqual(['tools.unit-insights.title'])

  addStores(expected as object)
  act(() => {
    store.features.data = { UNIT_INSIGHTS: true, PROJECT_INSIGHTS: true, SCOUTVALE: true }
  })
  expect(titles()).toEqual(['scoutvale', 'project-insights', 'unit-insights'].map(tool => `tools.${tool}.title`))
  for (const title of titles()) fireEvent.press(screen.getByText(title))
  expect(events).toEqual([
    ['clear'],
    [SCOUTVALE_WELCOME_SCREEN, {}],
    ['project'],
    [UNIT_INSIGHTS_STACK, { screen: UNIT_INSIGHTS }],
    ['unit'],
    [UNIT_INSIGHTS_STACK, { screen: UNIT_INSIGHTS }]
  ])
})

test('a card shows no count of 0', () => {
  const card = (notificationCount: number) => (
    <ToolsCard
      title="Leads"
      description="New ones"
      image={toolsScoutvale}
      notificationCount={notificationCount}
      onPress={() => undefined}
    />
  )
  render(card(0))
  expect(screen.getByRole('button')).toHaveTextContent('LeadsNew ones')
  screen.rerender(card(3))
  expect(screen.getByRole('button')).toHaveTextContent('Leads3New ones')
})
