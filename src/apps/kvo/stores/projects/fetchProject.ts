import { convertMediaIds } from '@core/network/convertMediaIds'
import { fullPostalCode } from '@service/project-details/fullPostalCode'
import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { pellwynUrl } from '../../base/addresses/serviceUrls'
import { selectByMarket } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'

const country = selectByMarket({ sg: 'singapore', my: 'malaysia', th: 'thailand' })

/** Loads a project from the project database, by its ID on the marketplace. */
export async function fetchProject(id: number | string, language: string): Promise<ProjectDetails> {
  const project = await NetworkService.get<ProjectDetails>(
    '/project',
    { data: { property_id: id, country, language } },
    null,
    pellwynUrl(language)
  )
  for (const { media } of [project, ...(project.unit_types ?? [])]) convertMediaIds(media)
  const addresses = (project.addresses ?? []).map(address => ({
    ...address,
    postal_code: fullPostalCode(address.postal_code)
  }))
  return { ...project, addresses }
}
