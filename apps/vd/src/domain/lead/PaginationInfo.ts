import { makeAutoObservable } from 'mobx';

export const DEFAULT_PAGE_SIZE = 20;

interface Pagination {
  page: number;
  limit: number;
  totalRecords: number;
  totalPages: number;
  hasNext: boolean;
}

/** Where the lead search stands in its results. */
export class PaginationInfo {
  currentPage = 1;
  itemsPerPage = DEFAULT_PAGE_SIZE;
  totalItems = 0;
  totalPages = 0;
  hasNextPage = false;

  constructor() {
    makeAutoObservable(this);
  }

  updateFromResponse(pagination: Pagination) {
    this.currentPage = pagination.page;
    this.itemsPerPage = pagination.limit;
    this.totalItems = pagination.totalRecords;
    this.totalPages = pagination.totalPages;
    this.hasNextPage = pagination.hasNext;
  }

  reset() {
    this.updateFromResponse({
      page: 1,
      limit: DEFAULT_PAGE_SIZE,
      totalRecords: 0,
      totalPages: 0,
      hasNext: false,
    });
  }
}
