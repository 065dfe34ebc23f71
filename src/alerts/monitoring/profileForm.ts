import type { MonitoringProfile } from '@/domain/alerts/monitoringProfile';
import { getUnitScale } from '@/kit/values/unitScales';
import { joinLists } from '@/platform/joinLists';
import { sameValues } from '@/platform/live';
import { translate } from './monitoring.texts';
import type { Operators } from './operators';

/** What somebody edits of a monitoring profile. */
export interface ProfileForm {
  /** Missing for a new one. */
  monitoringProfileId: number | undefined;
  monitoringProfileName: string;
  selectedOperatorIdentifier: string | undefined;
  /** The operands by their place, counted from 1. */
  selectedOperands: Readonly<Record<number, string>>;
  /** Missing: as the variable comes. */
  operandsUnit: string | null | undefined;
  selectedContactsIds: readonly number[];
  /** The channels that the service knows, before any change. */
  initialContactsIds: readonly number[];
}

export const newProfile = (name: string): ProfileForm => ({
  monitoringProfileId: undefined,
  monitoringProfileName: name,
  selectedOperatorIdentifier: undefined,
  selectedOperands: {},
  operandsUnit: undefined,
  selectedContactsIds: [],
  initialContactsIds: [],
});

export const formOfProfile = (profile: MonitoringProfile): ProfileForm => ({
  monitoringProfileId: profile.id,
  monitoringProfileName: profile.name,
  selectedOperatorIdentifier: profile.operatorName,
  selectedOperands: Object.fromEntries(profile.operatorValue.map((one, index) => [index + 1, one])),
  operandsUnit: profile.operandsUnit ?? undefined,
  selectedContactsIds: profile.contactChannelIds,
  initialContactsIds: profile.contactChannelIds,
});

/**
 * What was changed in the form since it opened, in the profile as colleagues have left it by now. A
 * comparison, its values and their unit belong together.
 */
export function joinProfileForm(
  now: ProfileForm,
  opened: ProfileForm,
  edited: ProfileForm,
): ProfileForm {
  const conditionOf = (form: ProfileForm) => ({
    selectedOperatorIdentifier: form.selectedOperatorIdentifier,
    selectedOperands: form.selectedOperands,
    operandsUnit: form.operandsUnit,
  });
  const isSame = sameValues(conditionOf(opened), conditionOf(edited));
  const isRenamed = edited.monitoringProfileName !== opened.monitoringProfileName;
  return {
    ...now,
    ...(!isSame && conditionOf(edited)),
    ...(isRenamed && { monitoringProfileName: edited.monitoringProfileName }),
    selectedContactsIds: joinLists(
      now.selectedContactsIds,
      opened.selectedContactsIds,
      edited.selectedContactsIds,
    ),
  };
}

/** Another comparison keeps as many values as it takes. */
export function selectOperator(form: ProfileForm, identifier: string, operators: Operators) {
  const count = operators[identifier]?.operands ?? 0;
  const kept = Object.entries(form.selectedOperands).filter(([place]) => Number(place) <= count);
  return {
    ...form,
    selectedOperatorIdentifier: identifier,
    selectedOperands: Object.fromEntries(kept),
  };
}

export const operandsOf = ({ selectedOperands }: ProfileForm): string[] =>
  Object.keys(selectedOperands)
    .map(Number)
    .sort((a, b) => a - b)
    .map((place) => selectedOperands[place] ?? '');

/** The unit of a new profile: the one that was chosen, or the smallest that the variable has. */
export const unitOfNewProfile = (
  chosen: string | null | undefined,
  variableUnit: string | undefined,
) => chosen || getUnitScale(variableUnit)?.[0]?.value || variableUnit;

export function contactChanges({ initialContactsIds, selectedContactsIds }: ProfileForm) {
  const without = (ids: readonly number[], others: readonly number[]) =>
    [...new Set(ids)].filter((id) => !others.includes(id));
  return {
    addedContactsIds: without(selectedContactsIds, initialContactsIds),
    removedContactsIds: without(initialContactsIds, selectedContactsIds),
  };
}

/** What a condition still lacks, in words: it tells nobody, or nobody can say when. */
export function missingOf(
  {
    selectedOperatorIdentifier: identifier = '',
    selectedOperands,
    selectedContactsIds,
  }: ProfileForm,
  operators: Operators,
) {
  const operator = Object.hasOwn(operators, identifier) ? operators[identifier] : undefined;
  const filled = Object.values(selectedOperands).filter((operand) => operand.length > 0);
  const isCompared = operator?.operands === filled.length;
  return {
    condition: isCompared
      ? undefined
      : translate(`MONITORING_PROFILES.DETAIL.${operator ? 'NO_VALUE' : 'NO_CONDITION'}`),
    contacts:
      selectedContactsIds.length > 0
        ? undefined
        : translate('MONITORING_PROFILES.DETAIL.TELLS_NOBODY'),
  };
}
