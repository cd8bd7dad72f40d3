import { init } from '@sentry/react-native'
import './crashReports'

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }))
jest.mock('../build/settings', () => ({ settings: { crashReportsDsn: 'https://key@crashes.example/1' } }))

test.each([
  [{ category: 'ui.click', message: 'button[aria-label="Contact Dana Newman"]' }, { category: 'ui.click' }],
  [
    { category: 'console', message: 'Saved' },
    { category: 'console', message: 'Saved' }
  ],
  [
    { category: 'fetch', data: { url: 'https://leads.example/1?phone=91234567', status_code: 200, body: 'Dana' } },
    { category: 'fetch', data: { url: 'https://leads.example/1', status: 200 } }
  ]
])('reduces breadcrumb %j to %j', async (breadcrumb, expected) => {
  await new Promise(process.nextTick)
  const [{ beforeBreadcrumb, beforeSend }] = jest.mocked(init).mock.calls[0]! as [Required<Parameters<typeof init>[0]>]
  expect(beforeBreadcrumb(breadcrumb)).toEqual(expected)
  const breadcrumbs = [breadcrumb, expected]
  expect(beforeSend({ type: undefined, breadcrumbs }, {})).toMatchObject({ breadcrumbs: [expected, expected] })
})
