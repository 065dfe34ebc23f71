import { LazyMap } from '../core/LazyMap';

declare module '../core/records' {
  interface Records {
    /** Where the customer of a site has bought, by site. */
    chosenStores: LazyMap<number, { id: number | null }>;
  }
}

/** The shops of the retail programme. */
export const STORES = [
  { id: 41, display_name: 'HARBOUR STREET', display_id: 'S-041' },
  { id: 42, display_name: 'OLD TOWN', display_id: 'S-042' },
  { id: 57, display_name: 'NORTH MALL', display_id: 'S-057' },
];

export const records = {
  chosenStores: () => new LazyMap<number, { id: number | null }>(() => ({ id: null })),
};
