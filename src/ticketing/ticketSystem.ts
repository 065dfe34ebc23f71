import type { ComponentType } from 'react';
import type { TicketingSystem } from '@/alerts/channels/contactChannelTypes';
import type { Question } from '@/api/question';
import type { User } from '@/domain/people/User';
import type { TextKey } from '@/platform/texts';
import type { SetupParameters } from './setupParameters';

/** What the service keeps of a ticket system: credentials, switches and choices, by their names. */
export type Connection = Record<string, unknown>;

/** All that is special about one ticket system. */
export interface TicketSystem {
  id: TicketingSystem;
  label: TextKey;
  /** The title of the form that connects it. */
  connectTitle: TextKey;
  /** What texts about the connection call it, and, unless they differ, removals and analytics. */
  name: string;
  removedAs?: string;
  countedAs?: string;
  /** The credentials are counted as well as the end of the set-up. */
  isCountedTwice?: boolean;
  /** Its page in the user guide. */
  guide: string;
  fields: readonly CredentialField[];
  /** The field whose value names the channel. */
  describedBy: string;
  /** Switches and choices, in the order in which people see them. */
  rules?: readonly (TicketSwitch | Choice)[];
  /** Members that hold for one account there: with new credentials they are chosen anew. */
  chosenAnew?: readonly string[];
  /** Members that were chosen for the value of another one, by which they are found. */
  chosenFor?: Readonly<Record<string, string>>;
  /** Members that hold several things: colleagues may change one each at the same time. */
  holdSeveral?: readonly string[];
  /** Adds what the service tells apart from the connection, and yet takes only as a part of it. */
  complete?: (stored: Connection) => Promise<Connection>;
  /** The choices of a first connection stand in one window instead of one after the other. */
  asksTogether?: boolean;
  /** Its switches are sent together with its choices. */
  isCreatedBare?: boolean;
  /** Fields that the ticket system itself asks for. */
  OwnFields?: ComponentType<OwnFieldsProps>;
  /** They must be filled before tickets can be opened. */
  needsOwnFields?: boolean;
  /** A secret that was just typed is sent once more with the choices. */
  wantsSecretsAgain?: boolean;
  /** What a status that it answers with means, and for which field. */
  refusals?: Readonly<Record<number, { field: string; text: TextKey }>>;
}

export interface CredentialField {
  name: string;
  label: TextKey;
  /** Never shown once it is stored. */
  isSecret?: boolean;
  isOptional?: boolean;
  isAddress?: boolean;
  /** A password may begin or end with blanks; a key that was pasted with some has none of its own. */
  keepsBlanks?: boolean;
  problem?: (value: string) => TextKey | undefined;
}

export interface TicketSwitch {
  name: string;
  label: TextKey;
  /** What it means when a stored connection says nothing of it. */
  isOnWhenUnknown?: boolean;
  isOffered?: (user: User) => boolean;
}

export interface Option {
  id: string;
  label: string;
}

/** Something to choose among what the ticket system offers. */
export interface Choice {
  label: TextKey;
  /** Whose answer has the options; the setup parameters unless given. */
  source?: (connection: Connection) => Question<SetupParameters>;
  /** Undefined when the answer lacks them; null is an empty list. */
  offered: (parameters: SetupParameters) => readonly Option[] | null | undefined;
  chosen: (connection: Connection) => readonly Option[];
  /** The members for what was chosen. */
  toMembers: (
    chosen: readonly Option[],
    parameters: SetupParameters,
    before: Connection,
  ) => Connection | Promise<Connection>;
  isSeveral?: boolean;
  /** Of a choice of several: nobody has left anything out yet. */
  startsWithAll?: (connection: Connection) => boolean;
  /** What the line says; the labels of what is chosen unless given. */
  text?: (connection: Connection) => string;
  /** No ticket can be opened without it; such a choice is part of the first connection. */
  isNeeded?: (connection: Connection) => boolean;
  isOffered?: (connection: Connection) => boolean;
}

export interface OwnFieldsProps {
  system: TicketSystem;
  connection: Connection;
  onChange: (members: Connection) => void;
}

export const isChoice = (rule: TicketSwitch | Choice): rule is Choice => 'offered' in rule;

export const choicesOf = ({ rules = [] }: TicketSystem): Choice[] => rules.filter(isChoice);

export const isMissing = (choice: Choice, connection: Connection): boolean =>
  choice.isNeeded?.(connection) === true && choice.chosen(connection).length === 0;
