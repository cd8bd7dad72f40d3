import type { HEGGroup, HEGRecord } from '@kvo/features/lexmire/sign-in/documents'
import type { Project } from '../data/types'
import type { World } from '../data/World'
import { findProspects } from './prospects'

const groups: [string, Project['group']][] = [
  ['CONDO', 'N'],
  ['LANDED', 'L'],
  ['HDB', 'H']
]
const year = 365 * 24 * 3600 * 1000

/** Returns the homes that gained most value per year, by type of home, in the project with the most data. */
export function equityGains(world: World, limit: number): HEGGroup[] {
  return groups.flatMap(([propertyTypeGroup, group]) => {
    const projects = world.projects
      .where(each => each.country === 'sg' && each.group === group)
      .map(({ id, name }) => ({ name: name.en, records: gainsIn(world, id) }))
      .sort((a, b) => b.records.length - a.records.length)
    const [first] = projects
    return first ? [{ propertyTypeGroup, projectName: first.name, records: first.records.slice(0, limit) }] : []
  })
}

function gainsIn(world: World, projectId: number): HEGRecord[] {
  return findProspects(world, { projectId: String(projectId) }, {})
    .flatMap(({ unstructuredAddress, floorNumber, estimatedValue, lastTransactionPrice, lastTransactionDate }) => {
      const years = (world.started - Date.parse(lastTransactionDate ?? '')) / year
      if (!estimatedValue || !lastTransactionPrice || !(years > 1)) return []
      const annualizedGrowthPsf = (estimatedValue / lastTransactionPrice) ** (1 / years) - 1
      return [
        { floorRange: floorNumber && bandOf(Number(floorNumber)), address: unstructuredAddress, annualizedGrowthPsf }
      ]
    })
    .sort((a, b) => b.annualizedGrowthPsf - a.annualizedGrowthPsf)
}

/** Returns a range of five floors, such as "06-10". */
function bandOf(floor: number): string {
  const first = floor - ((floor - 1) % 5)
  return [first, first + 4].map(each => String(each).padStart(2, '0')).join('-')
}
