import { getFormattedDateForAwards } from './awardsAtom'
import { getVimbleIcon } from './getVimbleIcon'
import { mapTransactionHistoryToProps } from './transactions/mapTransactionHistoryToProps'

const t = (key: string) => key

test.each([
  [3, 2023, 'Mar 2023'],
  [9, 2024, 'Sep 2024'],
  [12, 2021, 'Dec 2021'],
  [undefined, 2021, '']
])('the award date of month %s in %s is %j', (month, year, date) =>
  expect(getFormattedDateForAwards(month, year)).toBe(date)
)

test('icon codes are case-sensitive', () => {
  expect(getVimbleIcon('LRENT')).toBe(getVimbleIcon('LSALE'))
  expect(getVimbleIcon('lrent')).toBe(getVimbleIcon())
  expect(getVimbleIcon('lrent')).not.toBe(getVimbleIcon('LRENT'))
})

test('transactions are grouped by type and client, even if the counts are strings', () => {
  const text = (count: string) => count as unknown as number
  const groups = mapTransactionHistoryToProps(
    {
      total: 9,
      transactionType: {
        resale: {
          count: text('4'),
          condo: { count: 3, locations: [] },
          hdb: { count: text('0'), locations: [] },
          landed: { count: text('1'), locations: [] }
        },
        newSale: { count: 2 },
        roomRental: { count: text('0') }
      },
      clientType: { buyerCount: text('5'), tenantCount: 0 }
    },
    t
  )
  expect(groups.map(({ id, items }) => [id, ...items])).toEqual([
    [
      'transactionType',
      { title: 'transaction_type_new_sale', count: 2, caption: '' },
      {
        title: 'transaction_type_resale',
        count: 4,
        caption: 'property_type_condo_plural (3) • property_type_landed_plural (1)'
      }
    ],
    ['clientType', { title: 'client_type_buyer', count: 5 }]
  ])
  expect(mapTransactionHistoryToProps(undefined, t)).toEqual([])
})
