import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { pellwynUrl } from '../../../base/addresses/serviceUrls'
import { ofMarket } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'

const country = ofMarket({ sg: 'singapore', my: 'malaysia', th: 'thailand' })

/** What the project database knows of a project, by its id on the marketplace. */
export const fetchProject = (id: number | string, language: string): Promise<ProjectDetails> =>
  NetworkService.get('/project', { data: { property_id: id, country, language } }, null, pellwynUrl(language))
