/**
 * What a feature adds to the application, as data only: it travels with the first script, so its
 * screens stand behind `import()`. Every entry but the name fills a slot, whose owner adds its type:
 *
 *   declare module '@/platform/feature' {
 *     interface Feature { siteTabs?: SiteTab[] }
 *   }
 */
export interface Feature {
  name: string;
}

type Slot = Exclude<keyof Feature, 'name'>;
type Entry<Name extends Slot> =
  NonNullable<Feature[Name]> extends readonly (infer One)[] ? One : never;

let features: readonly Feature[] = [];

export function installFeatures(all: readonly Feature[]): void {
  features = all;
}

/** All that the features put into a slot, in the order of their names. */
export function slot<Name extends Slot>(name: Name): Entry<Name>[] {
  return features.flatMap((feature) => (feature[name] ?? []) as Entry<Name>[]);
}
