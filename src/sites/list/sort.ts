/** How a list of sites is ordered. What the ids mean is up to its screen. */
export interface Sort {
  sortBy: string;
  groupBy: string;
  sortDesc: boolean;
}

export interface SortOption {
  id: string;
  label: string;
}

export interface SortControls {
  sort: Sort;
  sortOptions: readonly SortOption[];
  /** A single one is no choice and is not offered. */
  groupOptions: readonly SortOption[];
  onSort: (sort: Sort) => void;
  /** What a choice in the menu makes of the order. */
  afterChoice: (sort: Sort, chosen: Pick<Sort, 'sortBy' | 'groupBy'>) => Sort;
}
