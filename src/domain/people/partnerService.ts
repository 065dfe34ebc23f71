import { PARTNERS, type PartnerEntry } from './partners';

declare module '@/platform/injector' {
  interface Services {
    partnerService: ReturnType<typeof createPartnerService>;
  }
}

export type Partner = PartnerEntry & { key: string };

/** The table of partners. Callers copy an entry before they change it. */
export function createPartnerService(table = PARTNERS) {
  const partners = Object.fromEntries(
    Object.entries(withLegrand(table)).map(([key, entry]) => [key, withUserVendor(key, entry)]),
  );
  return {
    getPartners: (): Record<string, Partner> => partners,
    getPartner: (key: string): Partner | undefined => partners[key],
  };
}

/** Nuvo's owner sells the same devices under its own name, without their looks. */
function withLegrand(table: Record<string, PartnerEntry>): Record<string, PartnerEntry> {
  const { nuvo } = table;
  if (!nuvo) return table;
  const vendor = structuredClone(nuvo.filterRules.vendor);
  return { ...table, legrand: { filterRules: { vendor }, logo: false, badge: false, tile: false } };
}

/** Where any rule is enough, the maker that the user typed counts like the discovered one. */
function withUserVendor(key: string, entry: PartnerEntry): Partner {
  const { vendor } = entry.filterRules;
  const isExtended = vendor && !entry.useAndOperator;
  return {
    ...entry,
    key,
    filterRules: isExtended ? { ...entry.filterRules, user_vendor: vendor } : entry.filterRules,
  };
}
