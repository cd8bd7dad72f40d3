import { ExcludeStateGroup } from '../project/ExcludeStateGroup'
import { ProjectApi } from '../project/ProjectApi'
import { ProjectDetailsApi } from '../project-details/ProjectDetailsApi'
import { type DescribeOperations, marketHeaders } from './Operations'

const countries: Record<string, string> = { sg: 'singapore', my: 'malaysia', th: 'thailand' }

export const projectDetails: DescribeOperations = ({ get, region, brand, projectId }) => ({
  address: 'project-details',
  query: { country: countries[region]!, brand },
  operations: [
    [() => get(ProjectDetailsApi).getProjectDetails(projectId), `GET v1/project?property_id=${projectId}&language=en`],
    [
      () => get(ProjectDetailsApi).getProjectDetails(projectId, 'th'),
      `GET v1/project?property_id=${projectId}&language=th`
    ]
  ]
})

export const projects: DescribeOperations = setting => {
  const api = setting.get(ProjectApi)
  const projectSearch = 'GET v2/search?objectType=PROPERTY&limit=20&t=now'
  const placeSearch = 'GET v2/search?objectType=state,city,township&limit=3&t=now'
  return {
    address: 'autocomplete',
    query: { marketplace: `${setting.brand}${setting.region}`, projectSource: 'allProjects' },
    headers: marketHeaders(setting),
    operations: [
      [() => api.getProjectList(), `${projectSearch}&query=&propertyTypeGroupExclude=COMMERCIAL,OTHERS`],
      [
        () => api.getProjectListWithExcludeStateGroup('park', ['CONDO'], ExcludeStateGroup.Kv),
        `${projectSearch}&query=park&propertyTypeGroupExclude=CONDO&excludeStateGroup=kv`
      ],
      [() => api.getLocationSuggestions('park'), `${placeSearch}&query=park`],
      [
        () => api.getLocationSuggestionsWithExcludeStateGroup('park', ExcludeStateGroup.Kv),
        `${placeSearch}&query=park&excludeStateGroup=kv`
      ]
    ]
  }
}
