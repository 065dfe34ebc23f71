import { translate } from './monitoring.texts';

export interface Operator {
  /** The number by which the service knows it. */
  id: number;
  label: string;
  /** How many values the variable is compared with. */
  operands: number;
  /** It compares by size: with anything but numbers it would never hold. */
  takesFigures: boolean;
}

export type Operators = Readonly<Record<string, Operator>>;

const operator = (
  id: number,
  operands: number,
  name: OperatorName,
  takesFigures = false,
): Operator => ({
  id,
  operands,
  takesFigures,
  get label() {
    return translate(`MONITORING_PROFILES.DETAIL.OPERANDS.${name}`);
  },
});

type OperatorName =
  | 'EQUAL'
  | 'GREATER_THAN'
  | 'GREATER_THAN_OR_EQUAL'
  | 'LESS_THAN'
  | 'LESS_THAN_OR_EQUAL'
  | 'RANGE'
  | 'CONTAIN'
  | 'NOT_CONTAIN'
  | 'DIFFERENT'
  | 'CHANGED'
  | 'IP_CONFLICT';

/** How the value of one variable is compared. */
export const OPERATORS: Operators = {
  EQUAL: operator(1, 1, 'EQUAL'),
  GREATER_THAN: operator(2, 1, 'GREATER_THAN', true),
  GREATER_THAN_OR_EQUAL: operator(3, 1, 'GREATER_THAN_OR_EQUAL', true),
  LESS_THAN: operator(4, 1, 'LESS_THAN', true),
  LESS_THAN_OR_EQUAL: operator(5, 1, 'LESS_THAN_OR_EQUAL', true),
  RANGE: operator(6, 2, 'RANGE', true),
  CONTAIN: operator(7, 1, 'CONTAIN'),
  NOT_CONTAIN: operator(8, 1, 'NOT_CONTAIN'),
  DIFFERENT: operator(9, 1, 'DIFFERENT'),
  CHANGED: operator(10, 0, 'CHANGED'),
};

export const IP_CONFLICT_METRIC = 'ip_conflict';

/** The operators of profiles that watch one metric everywhere. */
export const METRIC_OPERATORS: Readonly<Record<string, Operators>> = {
  [IP_CONFLICT_METRIC]: { IP_CONFLICT: operator(11, 0, 'IP_CONFLICT') },
};

export const operatorsOf = (metric: string | null | undefined): Operators =>
  (metric && METRIC_OPERATORS[metric]) || OPERATORS;
