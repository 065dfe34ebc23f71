/*
 * Turns what a ticket system offers for a company into a list of select fields, each of which can
 * read its value from a choice and make a piece of a choice from a value. Selects work with
 * strings and the records with numeric ids, so ids become text on the way out and are looked up by
 * that text on the way back. A system without such choices gets an empty list.
 */
import { soundRecords } from '@/api/soundRecords';
import type { TextKey } from '@/platform/texts';
import type { CompanyData, TicketBoard } from '@/requests/integrations/boardRecords';
import type { ChosenIds } from './boardRules';
import './boards.texts';

interface CompanyChoice {
  label: TextKey;
  options: { value: string; title: string }[];
  /**
   * An empty string stands for nothing chosen.
   */
  chosenId: (choice: ChosenIds) => string;
  /**
   * Gives back only the fields of this one choice, undefined where the id matches nothing, so that
   * a merge clears the former value.
   */
  take: (id: string) => ChosenIds;
  isOptional?: boolean;
}

const toOptions = (things: readonly { id: number; name: string }[] = []) =>
  soundRecords(things, 'What a company offers', ['id', 'name'], { name: 'text' }).map(
    ({ id, name }) => ({
      value: String(id),
      title: name,
    }),
  );

const byId = <Thing extends { id: number }>(things: readonly Thing[] = [], id: string) =>
  things.find((thing) => String(thing.id) === id);

/**
 * Asks for undefined and not for a falsy value, so an id of 0 would still become "0".
 */
const text = (id: number | undefined) => (id === undefined ? '' : String(id));

/** What tickets of a company can carry, by ticket system. */
export function choicesFor(
  system: string,
  { details }: TicketBoard,
  { sites, agreements, boardStatuses, contracts, locations }: CompanyData,
): CompanyChoice[] {
  // An empty list from the company counts as an answer; the locations of the board step in only
  // for null or undefined.
  const places = locations ?? details?.locations ?? [];
  const location: CompanyChoice = {
    label: 'BOARDS.LOCATION',
    options: places.map(({ location_id, location_name }) => ({
      value: String(location_id),
      title: location_name,
    })),
    chosenId: (choice) => text(choice.location?.location_id),
    take: (id) => ({ location: places.find((place) => String(place.location_id) === id) }),
  };
  switch (system) {
    case 'connectwise':
      return [
        {
          label: 'BOARDS.COMPANY_SITE',
          options: toOptions(sites),
          chosenId: ({ siteId }) => text(siteId),
          // Id and name are set together, since the key of the board needs the one and its details
          // show the other.
          take: (id) => ({ siteId: byId(sites, id)?.id, site: byId(sites, id)?.name }),
        },
        {
          label: 'BOARDS.AGREEMENT',
          isOptional: true,
          options: toOptions(agreements),
          chosenId: ({ agreementId }) => text(agreementId),
          take: (id) => ({
            agreementId: byId(agreements, id)?.id,
            agreement: byId(agreements, id)?.name,
          }),
        },
        {
          label: 'BOARDS.CLOSED_STATUS',
          options: toOptions(boardStatuses),
          chosenId: ({ closedStatus }) => text(closedStatus?.id),
          take: (id) => ({ closedStatus: byId(boardStatuses, id) }),
        },
      ];
    case 'kaseya':
      return [
        location,
        {
          label: 'BOARDS.CONTRACT',
          isOptional: true,
          options: toOptions(contracts),
          chosenId: ({ contract }) => text(contract?.id),
          take: (id) => ({ contract: byId(contracts, id) }),
        },
      ];
    case 'halopsa':
      return [location];
    default:
      return [];
  }
}
