export interface FetchInfo {
  loading: boolean
  loaded: boolean
  error: unknown
}

export const INITIAL_FETCH_INFO: FetchInfo = { loading: false, loaded: false, error: null }
export const started: FetchInfo = { loading: true, loaded: false, error: null }
export const ended = (error: unknown = null): FetchInfo => ({ loading: false, loaded: true, error })
