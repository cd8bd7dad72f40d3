import { prepareProtectedStores } from '@platform/storage/protectedStore'
import { useNavigation, useRoute } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { FeatureHost } from './FeatureHost'
import { featureScreen } from './featureScreen'

beforeAll(prepareProtectedStores)

const agent = { id: 7, umstid: 'um-7', username: 'agent.sg@example.com' }

function Listing({ id, agentId }: { id: number; agentId: number }) {
  const { navigate, goBack } = useNavigation<{ navigate: (name: string, params: object) => void; goBack: () => void }>()
  return (
    <>
      <Text>{`Listing ${id} of ${agentId}`}</Text>
      <Text onPress={() => navigate('Calendar', { days: [1, 2] })}>Choose days</Text>
      <Text onPress={() => navigate('Leads', { listingId: id })}>See leads</Text>
      <Text onPress={goBack}>Leave</Text>
    </>
  )
}
const Calendar = () => <Text>{JSON.stringify(useRoute().params)}</Text>

const features = {
  Listing: featureScreen(
    async () => Listing,
    ({ id }, { id: agentId }) => ({ id: Number(id), agentId })
  ),
  Calendar: featureScreen(async () => Calendar)
}

const open = async (feature?: string) => {
  render(<FeatureHost features={features} feature={feature} address={{ id: '12' }} agent={agent} />)
  await act(async () => {})
}
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)))

test('opens a feature with the parameters of the address, and shows its requests to the flavour', async () => {
  await open('Listing')
  screen.getByText('Listing 12 of 7')
  await press('See leads')
  expect(screen.getByTestId('asked-of-flavour')).toHaveTextContent('Leads {"listingId":12}')
  await press('Choose days')
  screen.getByText('{"days":[1,2]}')
  expect(screen.queryByTestId('asked-of-flavour')).toBeNull()
})

test('goes back from a feature to the page’s own list', async () => {
  await open('Listing')
  await press('Leave')
  screen.getByText('agent.sg@example.com')
})
