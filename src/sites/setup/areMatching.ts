type Named = Readonly<Record<string, unknown>>;

/** A test for single names: whether both records hold the same there. One that is missing holds nothing. */
export const areMatching = (first?: Named | null, second?: Named | null) => (name: string) =>
  first?.[name] === second?.[name];
