export interface GroupHeader {
  isGroupHeader: true;
  groupName: string;
}

interface Headings {
  own: string;
  withoutKeeper: string;
}

/**
 * Puts a header before the sites of each keeper: the user's own first, then those that nobody keeps,
 * then the others by name. Inside a group the order stays.
 */
export function groupByKeeper<Site>(
  sites: readonly Site[],
  keeperOf: (site: Site) => string | undefined,
  userName: string | undefined,
  headings: Headings,
): (Site | GroupHeader)[] {
  const groups = new Map<string, Site[]>();
  for (const site of sites) {
    const keeper = keeperOf(site) ?? '';
    const group = groups.get(keeper);
    if (group) group.push(site);
    else groups.set(keeper, [site]);
  }
  const withHeader = (keeper: string, groupName: string) => {
    const members = groups.get(keeper);
    return members ? [{ isGroupHeader: true as const, groupName }, ...members] : [];
  };
  const others = [...groups.keys()].filter((name) => name && name !== userName).sort();
  return [
    ...(userName ? withHeader(userName, headings.own) : []),
    ...withHeader('', headings.withoutKeeper),
    ...others.flatMap((name) => withHeader(name, name)),
  ];
}
