export interface ChartFilter {
  label: string;
  selected: boolean;
  /** May be on together with others of its kind; any other filter is on alone. */
  canCombo: boolean;
}

/** The filters after a press on one of them. */
export function pressFilter<Key extends string>(
  filters: Record<Key, ChartFilter>,
  pressed: Key,
): Record<Key, ChartFilter> {
  const { canCombo } = filters[pressed];
  const isOn = (key: string, filter: ChartFilter) =>
    key === pressed ? !filter.selected : canCombo && filter.canCombo && filter.selected;
  return Object.fromEntries(
    Object.entries<ChartFilter>(filters).map(([key, filter]) => [
      key,
      { ...filter, selected: isOn(key, filter) },
    ]),
  ) as Record<Key, ChartFilter>;
}
