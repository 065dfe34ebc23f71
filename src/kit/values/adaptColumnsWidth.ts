interface ColumnWidth {
  width: number;
  maxWidth: number;
}

/** How wide the columns of a small table are: two or fewer share a phone's width. */
export function adaptColumnsWidth(count: number, screenWidth: number): ColumnWidth {
  if (count > 2) return { width: 130, maxWidth: 400 };
  const width = screenWidth >= 320 && screenWidth <= 414 ? 200 : 295;
  return { width, maxWidth: width };
}
