import type { Suggestion } from '@service/sf2/AutocompleteApi'
import { kvoSf2BaseUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { getSearchOptionsRelativeData } from '../base/formats/locationSuggestions'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import { getHeader } from './auth/clientHeaders'
import { Search } from './Search'

interface SuggestionQuery {
  text: string
  requestType?: string
  objectType?: string
}

/** Suggests places and projects. */
export class SearchOptions extends Search<Suggestion> {
  get suggestions() {
    return this.results
  }

  get isNoSuggestions() {
    return this.hasNoResults
  }

  /**
   * Loads suggestions for a text. `requestType`, one of `PropertyGroupTypeConst`, limits them to homes or commercial
   * property. `objectType` limits them to one type of place, such as "PROPERTY" for projects.
   */
  async getSearchSuggestions({ text, requestType, objectType }: SuggestionQuery): Promise<void> {
    const { locale } = this.appStateStore
    await runRequest({
      target: [this, 'results'],
      send: () =>
        NetworkService.get<Suggestion[] | { message?: string }>(
          '/autocomplete',
          {
            data: {
              region: COUNTRY,
              locale: locale.slice(0, 2),
              limit: 20,
              query: text,
              ...getSearchOptionsRelativeData(requestType),
              ...(objectType && { objectType })
            }
          },
          { headers: { ...getHeader(locale), 'Content-Type': 'application/json' } },
          kvoSf2BaseUrl(locale)
        ),
      write: found => {
        // The service may return `null` for an empty list.
        const response = found || []
        const isList = Array.isArray(response)
        // Treat any other response as an error. Otherwise, the agent would see neither results nor a message.
        if (!isList && !response.message) throw new Error('The response contains no places')
        this.results = isList ? response : []
        this.hasNoResults = isList && response.length === 0
        this.endLoading(isList ? undefined : response.message)
      },
      writeFailure: error => this.endLoading(error),
      loading: isLoading => isLoading && this.startLoading(),
      log: 'Error while fetching suggestions'
    })
  }
}
