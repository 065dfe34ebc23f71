interface Page<Row> {
  rows: Row[];
  /** How many there are on all pages. */
  count: number | undefined;
}

/** A deployment may have one request ask for fewer than there are: further ones follow. */
export async function everyPage<Row>(
  size: number,
  ask: (from: number) => Promise<Page<Row>>,
): Promise<Row[]> {
  const all: Row[] = [];
  let from = 0;
  let total = 0;
  do {
    const { rows, count = 0 } = await ask(from);
    all.push(...rows);
    total = count;
    from += size;
  } while (from < total);
  return all;
}
