import '../../../shell/signedIn'
import * as outside from '@platform/links/outsideLinks'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { fireEvent, render, screen, within } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { tarvishUrl } from '../../../base/addresses/pageUrls'
import { en as commonTexts } from '../../../base/texts/signedIn/en'
import { AppStore } from '../../../stores/AppStore'
import type { HEGRecord } from '../sign-in/documents'
import { en as hubTexts } from '../texts/en'
import { Faq } from './Faq'
import { HEGWidget } from './HEGWidget'
import { LexmireHeader } from './LexmireHeader'
import { Promo } from './Promo'
import { PROMO_MODULES } from './promoModules'
import { en } from './texts/en'

const mockOpen = jest.fn()
const mockSend = jest.fn()
jest.mock('../sign-in/useOpenLinkWithToken', () => ({ useOpenLinkWithToken: () => ({ openLinkWithToken: mockOpen }) }))
jest.mock('../sign-in/useLXSSegment', () => ({
  ...jest.requireActual('../sign-in/useLXSSegment'),
  useLXSSegment: () => ({ LXSSegmentEvent: mockSend })
}))
const openOutside = jest.spyOn(outside, 'openExternally').mockResolvedValue(true)

const wrapper = inKelvaro(new AppStore(), { texts: { ...commonTexts, ...hubTexts, ...en } })
const renderWidget = (element: ReactElement) => render(element, { wrapper })

const unit = (address: string, annualizedGrowthPsf = 0.05, floorRange?: string): HEGRecord => ({
  address,
  annualizedGrowthPsf,
  floorRange
})
function renderGains(records: Record<string, HEGRecord[]>, isSelfServeDisabled = false) {
  const groups = Object.entries(records).map(([propertyTypeGroup, rows]) => ({
    propertyTypeGroup,
    projectName: `Sample ${propertyTypeGroup}`,
    records: rows
  }))
  renderWidget(
    <HEGWidget hegWidgetData={{ homeEquityGainSGUnitPreviewData: groups }} isSelfServeDisabled={isSelfServeDisabled} />
  )
}
const readable = () => screen.queryAllByTestId('lexmire-heg-row')
const blurred = () => screen.queryAllByTestId('lexmire-heg-blurred-row', { includeHiddenElements: true })
const shows = (row: number, ...words: string[]) => {
  for (const word of words) within(readable()[row]!).getByText(word)
}

describe('home equity gain', () => {
  test('agents without the module see a preview, and a link to the module', () => {
    renderGains({
      CONDO: [unit('1 Sample Road #05-12'), unit('', 0.05, '01-05'), unit('1 Sample Road #07-01')],
      LANDED: [unit('8 Sample Lane')],
      HDB: []
    })
    expect([readable().length, blurred().length]).toEqual([3, 2])
    shows(0, '#05-12')
    shows(1, 'Floor 01 to 05')

    fireEvent.press(screen.getByText('Landed'))
    expect([readable().length, blurred().length]).toEqual([1, 1])
    shows(0, '8 Sample Lane')
    fireEvent.press(screen.getByText('HDB'))
    expect([readable().length, blurred().length]).toEqual([0, 0])
    screen.getByText('Top gains from Sample HDB')

    fireEvent.press(screen.getByText('Subscribe now'))
    expect(mockOpen).toHaveBeenLastCalledWith('/select-module?module=scoutvale')
  })

  test('one long group shows that the agent has the module', () => {
    renderGains({ CONDO: [unit('a')], HDB: ['a', 'b', 'c', 'd'].map(address => unit(address)) })
    expect(blurred()).toHaveLength(0)
    expect(screen.queryByText('Subscribe now')).toBeNull()
    fireEvent.press(screen.getByText('See full ranking'))
    expect(mockOpen).toHaveBeenLastCalledWith('/lexmire/sg/scoutvale')
  })

  test('agents who can’t buy here get no offers, and a missing group stays empty', () => {
    renderGains({ LANDED: [unit('a')] }, true)
    expect(readable()).toHaveLength(0)
    expect(screen.queryByText('Subscribe now')).toBeNull()
  })

  test.each([
    [0.0549, '+5%'],
    [0.125, '+13%'],
    [-0.125, '-12%'],
    [0, '+0%'],
    [-0.004, '0%']
  ])('a gain of %s reads %s', (value, text) => {
    renderGains({ CONDO: [unit('a', value)] })
    shows(0, text)
  })
})

test('questions are reported each time they open, and the last one links to the form', () => {
  renderWidget(<Faq />)
  const question = screen.getByText(en['lexmire.faq_3_question'])
  for (let press = 0; press < 3; press++) fireEvent.press(question)
  expect(mockSend.mock.calls).toEqual([
    ['Read an FAQ', { index: 2 }],
    ['Read an FAQ', { index: 2 }]
  ])
  fireEvent.press(screen.getByText(en['lexmire.faq_4_question']))
  fireEvent.press(screen.getByText('form'))
  expect(openOutside).toHaveBeenLastCalledWith(
    expect.stringMatching(/\/support\/tickets\/new\?ticket_form=enterprise_subscription$/)
  )
})

test('the header links to the site and its help, a promotion to its page', () => {
  renderWidget(
    <>
      <LexmireHeader />
      <Promo />
    </>
  )
  fireEvent.press(screen.getByLabelText(en['lexmire.open_home']))
  expect(mockOpen).toHaveBeenLastCalledWith('/')
  fireEvent.press(screen.getByLabelText(en['lexmire.open_help']))
  expect(openOutside).toHaveBeenLastCalledWith(`${tarvishUrl('en')}/help-centre/collection/all-about-lexmire`)
  fireEvent.press(screen.getByText(en['lexmire.promo_2_link']))
  expect(openOutside).toHaveBeenLastCalledWith(PROMO_MODULES[1]!.link)
})
