/*
 * Holds the state of one monitoring profile being edited and shares it through a context, so that
 * the parts shown inside can take turns without losing input. `useFormValues` keeps the values,
 * and `useProfileEditor` gives the parts access to them and to the actions. Saving splits by
 * whether there is a profile id: a new profile is created from the whole form, an existing one
 * gets only its changes, by way of `changeProfile`. Writes go through the store, and usage is
 * tracked only after they succeed.
 */
import { createContext, type ReactNode, use, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { MonitoringProfile } from '@/domain/alerts/monitoringProfile';
import { monitoringProfileActions } from '@/domain/alerts/monitoringProfileActions';
import { monitoringProfilesSelectors as selectors } from '@/domain/alerts/monitoringProfilesSelectors';
import type { BegunProfile } from '@/domain/alerts/saveMonitoringProfile';
import { type RootState, store } from '@/domain/core/store';
import { useFormValues } from '@/kit/form/useFormValues';
import { useStayOnTab } from '@/kit/layers/AnchoredLayer';
import { sameValues } from '@/platform/live';
import { track } from '@/platform/track';
import { changeProfile, readProfile } from './changeProfile';
import { toOperand } from './operands';
import { type Operators, operatorsOf } from './operators';
import {
  contactChanges,
  formOfProfile,
  newProfile,
  type ProfileForm,
  unitOfNewProfile,
} from './profileForm';

interface ManageMonitoringProfileProps {
  children: ReactNode;
  /** Closes what the editor stands in. */
  onCloseDropDown: () => void;
  /** Leads to the list of profiles; without one there, the editor closes. */
  onBack?: () => void;
  variableId?: number;
  variablePath?: string;
  variableMetric?: string | undefined;
  variableUnit?: string | undefined;
  /** Of a profile that watches one metric everywhere, such as "ip_conflict". */
  metric?: string;
  /** Missing for a new one. */
  profile?: MonitoringProfile | undefined;
  /** What a new one is called at first. */
  monitoringProfileName?: string;
  canOnlyEditContactChannels?: boolean;
}

interface ProfileEditor {
  /** Missing for a new one. */
  profileId: number | undefined;
  form: ProfileForm;
  /** The condition is the one that the service has. */
  isConditionStored: boolean;
  field: ReturnType<typeof useFormValues<ProfileForm>>['field'];
  operators: Operators;
  variableUnit: string | undefined;
  canOnlyEditContactChannels: boolean;
  canGoBack: boolean;
  leave: () => void;
  onCloseDropDown: () => void;
  save: () => Promise<void>;
  /** How many values it watches by now. */
  countLinked: () => Promise<number>;
  remove: () => Promise<void>;
}

type Compare = (stored: ProfileForm) => void;

/**
 * Null marks a missing provider, which lets `useProfileEditor` fail with a clear message.
 */
const EditorContext = createContext<ProfileEditor | null>(null);

export function useProfileEditor(): ProfileEditor {
  const editor = use(EditorContext);
  if (!editor) throw new Error('This part belongs into ManageMonitoringProfile');
  return editor;
}

/** Keeps what is edited of one monitoring profile while its form and the choice of channels take turns. */
export function ManageMonitoringProfile({
  children,
  onCloseDropDown,
  onBack,
  variableId,
  variablePath = '/',
  variableMetric,
  variableUnit,
  metric,
  profile,
  monitoringProfileName = '',
  canOnlyEditContactChannels = false,
}: ManageMonitoringProfileProps) {
  useStayOnTab();
  // Taken once, when the editor mounts. It is the baseline for what counts as changed, so a newer
  // `profile` from the store must not replace it during editing.
  const [opened] = useState(() =>
    profile ? formOfProfile(profile) : newProfile(monitoringProfileName),
  );
  const { values: form, field, sendChanges } = useFormValues(opened);
  const profileId = profile?.id;
  const operators = operatorsOf(metric);
  /** A new profile that the service has, though not all about it was accepted. */
  const begun = useRef<BegunProfile>(undefined);

  // Profiles of this variable or of this metric are enough to make a list worth going back to.
  const hasOthers = useSelector(
    (state: RootState) =>
      selectors.selectAvailableMonitoringProfilesByVariableId(state, variableId).length > 0 ||
      selectors.selectByMetric(state, metric).length > 0,
  );
  // Going back needs a list with something in it, a caller that can show it and the right to edit
  // more than channels. If one of these is missing, `leave` closes the editor instead.
  const canGoBack = !canOnlyEditContactChannels && hasOthers && onBack !== undefined;
  const leave = canGoBack ? onBack : onCloseDropDown;

  // Turns the form into the condition that is sent. Values beyond what the operator takes are
  // dropped: with one operand, "5" and "9" become just "5". Figures pass through `toOperand` and
  // become text again. An unknown operator gets id 0 and keeps all its values, because slicing to
  // undefined cuts nothing.
  const conditionOf = ({ monitoringProfileName: name, comparison }: ProfileForm) => {
    const { selectedOperatorIdentifier: operatorName = '' } = comparison;
    const operator = operators[operatorName];
    const operands = comparison.selectedOperands.slice(0, operator?.operands);
    return {
      name,
      operands: operator?.takesFigures
        ? operands.map((one) => String(toOperand(one, true)))
        : operands,
      operatorId: operator?.id ?? 0,
      operatorName,
    };
  };

  async function create() {
    await store.dispatch(
      monitoringProfileActions.create({
        ...conditionOf(form),
        operandsUnit: unitOfNewProfile(form.comparison.operandsUnit, variableUnit),
        variableId: variableId ?? 0,
        variablePath,
        variableMetric,
        contactChannelIds: form.selectedContactsIds,
        begun: begun.current,
        // Remembers the profile as soon as the service has it. If a later step fails and the
        // person saves again, `begun` goes along with the next attempt, which can then continue
        // with that profile rather than start another.
        onBegun(made) {
          begun.current = made;
        },
      }),
    );
    track('MONITORING_PROFILE_CREATION', variableOf(variablePath, variableMetric));
  }

  // The channels chosen at opening go along, so that changes can be told apart from what was
  // already there. What is sent is built from `joined`, the form that `changeProfile` passes in,
  // and not from the local `form`.
  async function saveChanges(id: number, changes: Partial<ProfileForm>, compare: Compare) {
    const edited = { openedContactsIds: opened.selectedContactsIds, changes, compare };
    await changeProfile(id, { variableId, metric }, edited, (joined) => {
      const contacts = { monitoringProfileId: id, ...contactChanges(joined) };
      const { update, updateContactChannels } = monitoringProfileActions;
      // Someone who may only edit channels sends no name and no condition; the full update carries
      // both.
      return store.dispatch(
        canOnlyEditContactChannels
          ? updateContactChannels({ ...contacts, selectedContactsIds: joined.selectedContactsIds })
          : update({
              ...conditionOf(joined),
              ...contacts,
              operandsUnit: joined.comparison.operandsUnit ?? variableUnit,
            }),
      );
    });
    track('MONITORING_PROFILE_UPDATE', variableOf(variablePath, variableMetric));
  }

  // Asks through `readProfile` instead of using the `profile` that the editor was opened with,
  // whose count may be outdated. A profile that is not found counts as 0.
  async function countLinked() {
    const stored = await readProfile(profileId ?? 0, { variableId, metric });
    return stored?.linkedVariablesCount ?? 0;
  }

  // Deletes without asking and leaves the editor open; confirming and closing are up to the
  // caller.
  async function remove() {
    const { deleteProfile } = monitoringProfileActions;
    await store.dispatch(deleteProfile({ monitoringProfileId: profileId ?? 0 }));
    track('MONITORING_PROFILE_DELETE', variableOf(variablePath, variableMetric));
  }

  const editor = {
    profileId,
    form,
    isConditionStored: profile !== undefined && sameValues(form.comparison, opened.comparison),
    field,
    operators,
    variableUnit,
    canOnlyEditContactChannels,
    canGoBack,
    leave,
    onCloseDropDown,
    // Decides by the id, not by `begun`: a profile that was created only in part is still saved
    // through `create`.
    save: () =>
      profileId === undefined
        ? create()
        : sendChanges(
            (edited) => edited,
            (changes, compare) => saveChanges(profileId, changes, compare),
          ),
    countLinked,
    remove,
  };
  return <EditorContext value={editor}>{children}</EditorContext>;
}

/**
 * Names a variable for tracking by the ends of its path: "system/cpu/load" gives the name "load"
 * and the namespace "system". A path without a slash gives the same word for both.
 */
function variableOf(path: string, variableMetric: string | undefined) {
  const names = path.split('/');
  return { variableName: names.at(-1), variableNamespace: names[0], variableMetric };
}
