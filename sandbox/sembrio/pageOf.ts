/** Schema type for the fields that every paged response contains in addition to `data`. */
export const paginationSchema = 'type Pagination { total: Int, nextPageToken: String, limit: Int, page: String }'

/** Returns a page of a list, with the token for the next page if there is one. */
export function pageOf<T>(records: readonly T[], page?: number | string | null, limit = 20) {
  const current = Number(page) || 1
  const end = current * limit
  const nextPageToken = end < records.length ? String(current + 1) : null
  const pagination = { total: records.length, nextPageToken, limit, page: String(current) }
  return { data: records.slice(end - limit, end), pagination }
}
