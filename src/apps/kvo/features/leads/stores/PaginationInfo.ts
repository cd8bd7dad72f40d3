import { makeAutoObservable } from 'mobx'
import { DEFAULT_PAGE_SIZE } from '../../../base/constants/leads'

/** Pagination as the service returns it. */
export interface Pagination {
  page?: number
  limit?: number
  totalRecords?: number
  totalPages?: number
  hasNext?: boolean
}

export class PaginationInfo {
  currentPage = 1
  itemsPerPage = DEFAULT_PAGE_SIZE
  totalItems = 0
  totalPages = 0
  hasNextPage = false

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  updateFromResponse({
    page = 1,
    limit = DEFAULT_PAGE_SIZE,
    totalRecords = 0,
    totalPages = 0,
    hasNext = false
  }: Pagination = {}) {
    this.currentPage = page
    this.itemsPerPage = limit
    this.totalItems = totalRecords
    this.totalPages = totalPages
    this.hasNextPage = hasNext
  }

  reset() {
    this.updateFromResponse()
  }
}
