import { FilterCategory, INITIAL_FILTER_DATA } from '@kvo/base/constants/leads'
import type { AppStore } from '@kvo/stores/AppStore'
import { crashReports } from '@platform/crashReports'
import type { LeadLabel } from '@service/lead-management/LeadRecord'
import { freshSandbox } from '../../../../../../sandbox/testing/freshSandbox'
import { signedInStore } from '../../../../../../sandbox/testing/signedInStore'
import { duplicateNameExists } from './duplicateNameExists'
import { validateLabelName } from './validateLabelName'

const sandbox = freshSandbox()
jest.spyOn(crashReports, 'report').mockReturnValue('')

const own: LeadLabel = { labelId: '1', name: 'Viewing', type: 'primary', backgroundColor: 'red' }

test.each([
  ['', 'market.watch.watchlist_no_name_error'],
  ['Sixteen letters;', 'lead.labels.label_name_length_error'],
  ['Fifteen letters', undefined],
  ['a|b', 'lead.labels.label_name_unsupported_chars_error'],
  [' viewing ', 'lead.labels.label_duplicate_name_error'],
  ['Viewings', undefined]
])('the name "%s" is refused for %s', (name, fault) => {
  expect(validateLabelName(name, ({ id }) => id, duplicateNameExists([own], name))).toBe(fault)
})

test('a label may keep its own name, in other letters', () => {
  expect(duplicateNameExists([own], 'VIEWING', own.labelId)).toBe(false)
  expect(duplicateNameExists([own], 'VIEWING', '2')).toBe(true)
  expect(duplicateNameExists(undefined, 'Viewing')).toBe(false)
})

let store: AppStore
beforeEach(async () => {
  store = await signedInStore()
  await Promise.all([store.leads.fetchLeads(true), store.leadLabels.fetchLabels()])
})

const held = () => store.leads.data.flatMap(({ data }) => data)
const namesOn = (leadId: string) =>
  held()
    .find(lead => lead.leadId === leadId)
    ?.labels?.map(({ name }) => name)

test('a label that is renamed or deleted changes on every lead that is held', async () => {
  const { leadLabels, leads, leadsDetailService } = store
  const { leadId } = held()[0]!
  await leadsDetailService.fetchLeadDetail({ leadId })
  await leadLabels.saveLabel({ name: 'Call back', type: 'primary', backgroundColor: 'red' })
  const label = leadLabels.labels.find(({ name }) => name === 'Call back')!

  expect(await leadLabels.setLeadLabels(leadId, [label.labelId])).toBe(true)
  expect([namesOn(leadId), leadsDetailService.data?.labels]).toEqual([['Call back'], [label]])

  await leadLabels.saveLabel({ ...label, name: 'Called' })
  expect([namesOn(leadId), leadsDetailService.data?.labels?.[0]?.name]).toEqual([['Called'], 'Called'])

  await leads.setQuickFilters(FilterCategory.Labels, [label.labelId])
  expect(held()).toHaveLength(1)
  await leadLabels.deleteLabel(label.labelId)
  expect(leads.filters).toEqual(INITIAL_FILTER_DATA)
  await leads.fetchLeads()
  expect([held().length, namesOn(leadId), leadsDetailService.data?.labels]).toEqual([20, [], []])
})

test('what the service has not saved is not shown', async () => {
  const { leadLabels } = store
  const before = leadLabels.labels
  const { leadId, labels = [] } = held()[0]!
  sandbox().faults.plan({ path: '/lead-management/v2/lead-management/', kind: '503', times: 3 })
  const outcomes = [
    await leadLabels.saveLabel({ name: 'Call back', type: 'primary', backgroundColor: 'red' }),
    await leadLabels.deleteLabel(before[0]!.labelId),
    await leadLabels.setLeadLabels(leadId, [before[0]!.labelId])
  ]
  expect(outcomes).toEqual([false, false, false])
  expect(leadLabels.labels).toBe(before)
  expect(namesOn(leadId)).toEqual(labels.map(({ name }) => name))
})

test('the next agent on the phone sees nothing of the labels', async () => {
  const late = store.leadLabels.fetchLabels()
  store.clearStore()
  await late
  expect([store.leadLabels.labels, store.leadLabels.fetchInfo.loaded]).toEqual([[], false])
})
