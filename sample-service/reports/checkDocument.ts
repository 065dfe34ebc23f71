/*
 * Gives a report document to start with and checks one that somebody sends. The check goes from
 * the document to its sections and on to their sort and filters, since a level has to be sound
 * before the next is read, and it stops at the first refusal.
 */
import { isOneOf, isSwitch, isText, refuseNonsense } from '../core/changes';

export interface ReportDocument {
  sections: ReportSection[];
}

interface ReportSection {
  name: string;
  active: boolean;
  sort?: { attribute: string; order: 'ascending' | 'descending' };
  filter?: { attribute: string; value: string; operator: 'contains' | 'eq' }[];
}

const SECTIONS = [
  'availability',
  'important_devices',
  'unimportant_devices',
  'speed_tests',
  'offline_devices',
  'open_ports',
  'remote_connections',
  'notes',
];
/**
 * Off at the start; the other five sections are active.
 */
const OFF = ['open_ports', 'remote_connections', 'notes'];

/** The order of some sections can't be chosen in the application, but is kept with them. */
export const startDocument = (): ReportDocument => ({
  sections: SECTIONS.map((name) => ({
    name,
    active: !OFF.includes(name),
    ...(name === 'speed_tests' && { sort: { attribute: 'date', order: 'descending' } }),
  })),
});

export function checkDocument(document: ReportDocument): ReportDocument {
  refuseNonsense(document, { sections: Array.isArray });
  for (const section of document.sections) {
    refuseNonsense(section, {
      name: isOneOf(...SECTIONS),
      active: isSwitch,
      sort: (value) => typeof value === 'object',
      filter: Array.isArray,
    });
    // typeof null is 'object', so a null sort passes the check above and is skipped here.
    if (section.sort) {
      refuseNonsense(section.sort, {
        attribute: isText,
        order: isOneOf('ascending', 'descending'),
      });
    }
    // The operator hangs on the attribute: name goes with contains, while a zone, room or type
    // goes with eq. So name with eq is refused.
    for (const filter of section.filter ?? []) {
      refuseNonsense(filter, {
        attribute: isOneOf('name', 'details.zone', 'details.room', 'type.label'),
        value: isText,
        operator: isOneOf(filter.attribute === 'name' ? 'contains' : 'eq'),
      });
    }
  }
  // The same object that came in, with nothing filled in or removed.
  return document;
}
