/** A name as it stands behind other words: "Sort by name", but "Sort by IP address". */
export const withinSentence = (name: string): string =>
  name.replace(/^\p{Lu}(?=\p{Ll})/u, (first) => first.toLowerCase());
