/**
 * What a feature shows before it is there: its states and menu entries, as data only, since it travels
 * with the first script. Screens stand behind `import()`. `<feature>.module.ts` exports it as `feature`;
 * every member but the name fills a slot, whose owner adds its type by declaration merging.
 */
export interface Feature {
  name: string;
}

/**
 * What a feature puts on the screens of others: tabs, cards, actions. `<feature>.parts.ts` exports it as
 * `parts`; it comes with the features' services and may import rules.
 *
 *   declare module '@/platform/feature' {
 *     interface Parts { siteTabs?: SiteTab[] }
 *   }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Parts {}

type Slots = Omit<Feature, 'name'> & Parts;
type Entry<Name extends keyof Slots> =
  NonNullable<Slots[Name]> extends readonly (infer One)[] ? One : never;

let features: readonly Feature[] = [];
let parts: readonly Parts[] = [];

export function installFeatures(all: readonly Feature[]): void {
  features = all;
}

export function installParts(all: readonly Parts[]): void {
  parts = all;
}

/** All that the features put into a slot, in the order of their folders. */
export function slot<Name extends keyof Slots>(name: Name): Entry<Name>[] {
  return [...features, ...parts].flatMap((filled: Slots) => (filled[name] ?? []) as Entry<Name>[]);
}
