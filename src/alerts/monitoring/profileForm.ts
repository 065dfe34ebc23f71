import type { MonitoringProfile } from '@/domain/alerts/monitoringProfile';
import { getUnitScale } from '@/kit/values/unitScales';
import { withUnit } from '@/kit/values/withUnit';
import { translate } from './monitoring.texts';
import { problemsOfValues } from './operands';
import type { Operator, Operators } from './operators';

/** How a value is compared, and with what: one without the other means nothing. */
export interface Comparison {
  selectedOperatorIdentifier: string | undefined;
  selectedOperands: readonly string[];
  /** Missing: as the variable comes. */
  operandsUnit: string | null | undefined;
}

/** What somebody edits of a monitoring profile. */
export interface ProfileForm {
  monitoringProfileName: string;
  comparison: Comparison;
  selectedContactsIds: readonly number[];
  /** The channels that the service knows, before any change. */
  initialContactsIds: readonly number[];
}

export const newProfile = (name: string): ProfileForm => ({
  monitoringProfileName: name,
  comparison: {
    selectedOperatorIdentifier: undefined,
    selectedOperands: [],
    operandsUnit: undefined,
  },
  selectedContactsIds: [],
  initialContactsIds: [],
});

export const formOfProfile = (profile: MonitoringProfile): ProfileForm => ({
  monitoringProfileName: profile.name,
  comparison: {
    selectedOperatorIdentifier: profile.operatorName,
    selectedOperands: profile.operatorValue,
    operandsUnit: profile.operandsUnit ?? undefined,
  },
  selectedContactsIds: profile.contactChannelIds,
  initialContactsIds: profile.contactChannelIds,
});

/** Another comparison keeps as many values as it takes. */
export const selectOperator = (
  comparison: Comparison,
  identifier: string,
  operators: Operators,
): Comparison => ({
  ...comparison,
  selectedOperatorIdentifier: identifier,
  selectedOperands: comparison.selectedOperands.slice(0, operators[identifier]?.operands ?? 0),
});

/** "is between 800 and 1000 Mb/s" */
export function comparisonText(
  comparison: Comparison,
  operators: Operators,
  variableUnit: string | undefined,
): string {
  const { selectedOperatorIdentifier: identifier = '', operandsUnit } = comparison;
  const values = comparison.selectedOperands.join(` ${translate('AND')} `);
  return [
    operators[identifier]?.label ?? identifier,
    values && withUnit(values, operandsUnit ?? variableUnit),
  ]
    .filter(Boolean)
    .join(' ');
}

/** The unit of a new profile: the one that was chosen, or the smallest that the variable has. */
export const unitOfNewProfile = (
  chosen: string | null | undefined,
  variableUnit: string | undefined,
) => chosen || getUnitScale(variableUnit)?.[0]?.value || variableUnit;

export function contactChanges({
  initialContactsIds,
  selectedContactsIds,
}: Pick<ProfileForm, 'initialContactsIds' | 'selectedContactsIds'>) {
  const without = (ids: readonly number[], others: readonly number[]) =>
    [...new Set(ids)].filter((id) => !others.includes(id));
  return {
    addedContactsIds: without(selectedContactsIds, initialContactsIds),
    removedContactsIds: without(initialContactsIds, selectedContactsIds),
  };
}

/** It compares in a way that we know, with as many values as that takes, whatever these are. */
export const isFilled = (comparison: Comparison, operator: Operator | undefined): boolean =>
  comparison.selectedOperands.filter(Boolean).length === operator?.operands;

/** What is missing or wrong with each value of a comparison. */
export const problemsOfOperands = (
  { selectedOperands: typed }: Comparison,
  { operands: count, takesFigures }: Operator,
) =>
  problemsOfValues(typed, takesFigures)
    .slice(0, count)
    .map((wrong, index) => {
      const text = typed[index] ?? '';
      const isMissing = (takesFigures ? text.trim() : text) === '';
      return isMissing ? translate('MONITORING_PROFILES.DETAIL.NO_VALUE') : wrong;
    });

/** Why a condition can't be saved, in words: it tells nobody, or nobody can say when. */
export function missingOf(
  { comparison, selectedContactsIds }: Pick<ProfileForm, 'comparison' | 'selectedContactsIds'>,
  operators: Operators,
) {
  const { selectedOperatorIdentifier: identifier = '' } = comparison;
  const operator = Object.hasOwn(operators, identifier) ? operators[identifier] : undefined;
  return {
    condition: operator
      ? problemsOfOperands(comparison, operator).find(Boolean)
      : translate('MONITORING_PROFILES.DETAIL.NO_CONDITION'),
    contacts:
      selectedContactsIds.length > 0
        ? undefined
        : translate('MONITORING_PROFILES.DETAIL.TELLS_NOBODY'),
  };
}
