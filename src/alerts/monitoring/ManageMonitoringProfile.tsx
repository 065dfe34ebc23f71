import { createContext, type ReactNode, use, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { MonitoringProfile } from '@/domain/alerts/monitoringProfile';
import { monitoringProfileActions } from '@/domain/alerts/monitoringProfileActions';
import { monitoringProfilesSelectors as selectors } from '@/domain/alerts/monitoringProfilesSelectors';
import type { BegunProfile } from '@/domain/alerts/saveMonitoringProfile';
import { type RootState, store } from '@/domain/core/store';
import { track } from '@/platform/track';
import { changeProfile } from './changeProfile';
import { METRIC_OPERATORS, OPERATORS, type Operators } from './operators';
import {
  contactChanges,
  formOfProfile,
  newProfile,
  operandsOf,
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
  form: ProfileForm;
  change: (changes: Partial<ProfileForm>) => void;
  operators: Operators;
  variableUnit: string | undefined;
  canOnlyEditContactChannels: boolean;
  canGoBack: boolean;
  leave: () => void;
  onCloseDropDown: () => void;
  save: () => Promise<void>;
  remove: () => Promise<void>;
}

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
  const [opened] = useState(() =>
    profile ? formOfProfile(profile) : newProfile(monitoringProfileName),
  );
  const [form, setForm] = useState(opened);
  const operators = (metric && METRIC_OPERATORS[metric]) || OPERATORS;
  /** A new profile that the service has, though not all about it was accepted. */
  const begun = useRef<BegunProfile>(undefined);

  const hasOthers = useSelector(
    (state: RootState) =>
      selectors.selectAvailableMonitoringProfilesByVariableId(state, variableId).length > 0 ||
      selectors.selectByMetric(state, metric).length > 0,
  );
  const canGoBack = !canOnlyEditContactChannels && hasOthers && onBack !== undefined;
  const leave = canGoBack ? onBack : onCloseDropDown;

  const conditionOf = (edited: ProfileForm) => {
    const { selectedOperatorIdentifier: operatorName = '' } = edited;
    return {
      name: edited.monitoringProfileName,
      operands: operandsOf(edited),
      operatorId: operators[operatorName]?.id ?? 0,
      operatorName,
    };
  };

  async function create() {
    await store.dispatch(
      monitoringProfileActions.create({
        ...conditionOf(form),
        operandsUnit: unitOfNewProfile(form.operandsUnit, variableUnit),
        variableId: variableId ?? 0,
        variablePath,
        variableMetric,
        contactChannelIds: form.selectedContactsIds,
        begun: begun.current,
        onBegun(profile) {
          begun.current = profile;
        },
      }),
    );
    track('MONITORING_PROFILE_CREATION', variableOf(variablePath, variableMetric));
  }

  async function save() {
    const { monitoringProfileId: id } = form;
    if (id === undefined) return create();
    await changeProfile(id, { variableId, metric }, [opened, form], (joined) => {
      const contacts = { monitoringProfileId: id, ...contactChanges(joined) };
      const { update, updateContactChannels } = monitoringProfileActions;
      return store.dispatch(
        canOnlyEditContactChannels
          ? updateContactChannels({ ...contacts, selectedContactsIds: joined.selectedContactsIds })
          : update({
              ...conditionOf(joined),
              ...contacts,
              operandsUnit: joined.operandsUnit ?? variableUnit,
            }),
      );
    });
    track('MONITORING_PROFILE_UPDATE', variableOf(variablePath, variableMetric));
  }

  async function remove() {
    const { monitoringProfileId: id = 0 } = form;
    await store.dispatch(monitoringProfileActions.deleteProfile({ monitoringProfileId: id }));
    track('MONITORING_PROFILE_DELETE', variableOf(variablePath, variableMetric));
  }

  const editor = {
    form,
    change: (changes: Partial<ProfileForm>) => setForm((before) => ({ ...before, ...changes })),
    operators,
    variableUnit,
    canOnlyEditContactChannels,
    canGoBack,
    leave,
    onCloseDropDown,
    save,
    remove,
  };
  return <EditorContext value={editor}>{children}</EditorContext>;
}

function variableOf(path: string, variableMetric: string | undefined) {
  const names = path.split('/');
  return { variableName: names.at(-1), variableNamespace: names[0], variableMetric };
}
