import dayjs from 'dayjs'
import type { CreditType, Inventory, PackageCredits } from '../../stores/credits/Inventory'
import { getAnnouncementIcon } from './announcements/getAnnouncementIcon'
import { getBalance, getSubscribedPackagesData, processSubscribedPackagesData } from './summary/packagesData'

const inDays = (days: number) => dayjs().add(days, 'day').toISOString()
const [ended, soon, later] = [inDays(-1), inDays(5), inDays(9)] as [string, string, string]
const inventories = (packages: Partial<Record<CreditType, PackageCredits[]>>): Inventory[] => {
  const provisioned = Object.entries(packages).map(([type, available]) => ({
    type: type as CreditType,
    statuses: { available: 4 },
    statusBreakdown: { available }
  }))
  return [{ provisionedBy: [{ provisioned }] }]
}

test('all kinds of credits have the same packages, without expired ones', () => {
  const data = getSubscribedPackagesData(
    inventories({
      adcredit: [
        { expiryDate: later, total: 2 },
        { expiryDate: soon, total: 1 },
        { expiryDate: ended, total: 7 }
      ],
      listing: [{ expiryDate: soon, total: 3 }]
    })
  )!
  const totals = (packages: PackageCredits[]) => packages.map(({ expiryDate, total }) => [expiryDate, total])
  expect(totals(data.adPackagesData)).toEqual([
    [soon, 1],
    [later, 2]
  ])
  expect(totals(data.listingPackagesData)).toEqual([
    [soon, 3],
    [later, 0]
  ])
  expect([getSubscribedPackagesData([]), getBalance(undefined)]).toEqual([null, null])
  expect(getBalance(inventories({ credit: [] }))).toMatchObject({ featureBalance: 4, adBalance: undefined })
})

test("a single package isn't listed; merged, the next two dates are", () => {
  const packages = [soon, soon, later, inDays(20)].map(expiryDate => ({ expiryDate, total: 2 }))
  expect(processSubscribedPackagesData(packages, true)).toMatchObject([{ total: 4 }, { expiryDate: later }])
  expect(processSubscribedPackagesData(packages, false)).toBe(packages)
  expect(processSubscribedPackagesData(packages.slice(0, 1), false)).toEqual([])
  // The carried-over credits expire with the package, so there is only one date.
  expect(processSubscribedPackagesData(packages.slice(0, 2), true)).toEqual([])
  expect([true, false].map(isMerged => processSubscribedPackagesData(undefined, isMerged))).toEqual([[], undefined])
})

test('an announcement has the icon of its type, if there is one', () => {
  const types = ['General', 'Update', 'Alert', 'Webinar'].map((description, code) => ({ code, description }))
  const icons = [0, 1, 2, 3, 4].map(code => getAnnouncementIcon(types, code))
  expect(icons).toEqual(['announcement', 'announcement', 'alert', 'announcement', undefined])
})
