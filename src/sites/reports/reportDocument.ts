import { soundRecords } from '@/api/soundRecords';

/** The report that is sent now, and the one that the service sends every month. */
export type ReportFormat = 'manual' | 'periodic';

/** What is in a report, as the service keeps it. It is only ever changed, so nothing gets lost. */
export interface ReportDocument {
  sections: ReportSection[];
}

export interface ReportSection {
  name: string;
  active?: boolean;
  sort?: ReportSort;
  filter?: ReportFilter[];
}

interface ReportSort {
  attribute: string;
  order: 'ascending' | 'descending';
}

export interface ReportFilter {
  attribute: string;
  value: string;
  operator: 'contains' | 'eq';
}

/** What can be shown. The document keeps the rest, since it is written back whole. */
export const soundSections = ({ sections }: ReportDocument): ReportSection[] =>
  soundRecords(sections, 'A report', ['name']).filter(({ name }) => typeof name === 'string');

export const hasActiveSection = (document: ReportDocument): boolean =>
  soundSections(document).some(({ active }) => active);

export type DocumentChange = (document: ReportDocument) => ReportDocument;

/** Their order and filters can be chosen. */
const DEVICE_SECTIONS = ['important_devices', 'unimportant_devices'];
export const hasOptions = ({ name }: ReportSection): boolean => DEVICE_SECTIONS.includes(name);

export const sortOf = ({ sort }: ReportSection): ReportSort =>
  sort ?? { attribute: 'ip_addresses', order: 'ascending' };

/** What is saved or sent has the order that people see, also where nobody has chosen one. */
export const withShownOrder: DocumentChange = (document) => ({
  ...document,
  sections: document.sections.map((section) =>
    section && hasOptions(section) ? { ...section, sort: sortOf(section) } : section,
  ),
});

const changeSection =
  (name: string, change: (section: ReportSection) => ReportSection): DocumentChange =>
  (document) => ({
    ...document,
    sections: document.sections.map((section) =>
      section?.name === name ? change(section) : section,
    ),
  });

export const includeSection = (name: string, active: boolean): DocumentChange =>
  changeSection(name, (section) => ({ ...section, active }));

export const sortSection = (name: string, attribute: string, isReverse: boolean): DocumentChange =>
  changeSection(name, (section) => ({
    ...section,
    sort: { attribute, order: isReverse ? 'descending' : 'ascending' },
  }));

/** A section has one filter of each kind; without a value it has none of that kind. */
export const filterSection = (name: string, attribute: string, value?: string): DocumentChange =>
  changeSection(name, (section) => ({
    ...section,
    filter: withFilter(section.filter, attribute, value),
  }));

export function withFilter(
  filters: readonly ReportFilter[] = [],
  attribute: string,
  value: string | undefined,
): ReportFilter[] {
  if (!value) return filters.filter((filter) => filter.attribute !== attribute);
  const wanted: ReportFilter = {
    attribute,
    value,
    operator: attribute === 'name' ? 'contains' : 'eq',
  };
  const isThere = filters.some((filter) => filter.attribute === attribute);
  return isThere
    ? filters.map((filter) => (filter.attribute === attribute ? wanted : filter))
    : [...filters, wanted];
}
