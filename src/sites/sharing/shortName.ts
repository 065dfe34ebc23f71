/** What a maker or a team is called in a question: "Northline" for "Northline night desk". */
export const shortName = (name: string): string => name.split(/\s/)[0] ?? name;
