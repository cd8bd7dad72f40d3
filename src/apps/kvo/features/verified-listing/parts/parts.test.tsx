import '../../../shell/signedIn'
import { render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { idAsText, localeContext } from '../../../base/contexts/useLocalize'
import { ApplicationStatusDetails } from './ApplicationStatusDetails'
import { DocumentItem } from './DocumentItem'
import { UnorderedList } from './UnorderedList'
import { VLApplicationFooter } from './VLApplicationFooter'

// The hook needs a navigation container.
jest.mock('@core/navigation/useFooterLayout', () => ({ useFooterLayout: () => undefined }))

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 }
}
const renderPart = (element: ReactElement) =>
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <localeContext.Provider value={{ locale: 'en', formatMessage: idAsText }}>
        <View testID="place">{element}</View>
      </localeContext.Provider>
    </SafeAreaProvider>
  )
const place = () => screen.getByTestId('place')

test.each([
  [['Cancel', 'Submit'], 'row'],
  [['Cancel', 'Resubmit'], undefined],
  [['Get started'], 'row']
])('buttons labelled %j are laid out in a %s', (labels, direction) => {
  renderPart(<VLApplicationFooter actions={labels.map(label => ({ testId: label, label }))} />)
  const { flexDirection } = StyleSheet.flatten(screen.getByTestId('test-vl-modal-footer').props.style)
  expect(flexDirection).toBe(direction)
})

test('a document can be removed once it has been checked, and says why it is invalid', () => {
  const document = { name: 'deed.pdf', daId: { delete: 'delete', download: 'download' }, onDelete: jest.fn() }
  renderPart(<DocumentItem {...document} status="Uploading" progress={40} />)
  expect([screen.queryByTestId('delete'), screen.getByRole('progressbar')]).toEqual([null, expect.anything()])
  renderPart(<DocumentItem {...document} status="Invalid" message="Too large" />)
  screen.getByText('Too large')
  screen.getByTestId('delete')
})

test('components without content render nothing', () => {
  renderPart(
    <>
      <UnorderedList items={[]} />
      <ApplicationStatusDetails statusTimelineLabel="Verified until" />
    </>
  )
  expect(place()).toBeEmptyElement()
  renderPart(<ApplicationStatusDetails statusTimelineLabel="Verified until" date="2026-01-05" />)
  expect(place()).toHaveTextContent('Verified until05 Jan 2026')
})
