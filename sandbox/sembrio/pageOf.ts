/** What every answer in pages has beside its `data`. */
export const paginationSchema = 'type Pagination { total: Int, nextPageToken: String, limit: Int, page: String }'

/** A page of a list. The token names the next one, while there is one. */
export function pageOf<T>(records: readonly T[], page?: number | string | null, limit = 20) {
  const current = Number(page) || 1
  const end = current * limit
  const nextPageToken = end < records.length ? String(current + 1) : null
  const pagination = { total: records.length, nextPageToken, limit, page: String(current) }
  return { data: records.slice(end - limit, end), pagination }
}
