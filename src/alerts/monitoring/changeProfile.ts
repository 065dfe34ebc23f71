import { changeRecord } from '@/api/changeRecord';
import { logFailure } from '@/api/failure';
import { monitoringProfileActions } from '@/domain/alerts/monitoringProfileActions';
import { store } from '@/domain/core/store';
import { joinLists } from '@/platform/joinLists';
import { monitoringProfileApi } from '@/requests/alerts/monitoringProfiles';
import { formOfProfile, type ProfileForm } from './profileForm';

/** What the profile watches: one variable, or one metric everywhere. */
export interface Watched {
  variableId?: number | undefined;
  metric?: string | undefined;
}

interface EditedProfile {
  /** The channels that were chosen when the form opened. */
  openedContactsIds: readonly number[];
  changes: Partial<ProfileForm>;
  compare: (stored: ProfileForm) => void;
}

/** Saves what was changed in the form. Colleagues may have changed the rest since it opened. */
export async function changeProfile(
  id: number,
  watched: Watched,
  { openedContactsIds: opened, changes, compare }: EditedProfile,
  save: (form: ProfileForm) => Promise<unknown>,
): Promise<ProfileForm> {
  const change = (stored: ProfileForm): ProfileForm => {
    // Channels that others have added or taken off stay so: nothing to ask about.
    compare({ ...stored, selectedContactsIds: opened });
    const { selectedContactsIds: chosen = opened } = changes;
    const selectedContactsIds = joinLists(stored.selectedContactsIds, opened, chosen);
    return { ...stored, ...changes, selectedContactsIds };
  };
  const read = async () => {
    const profile = await readProfile(id, watched);
    return profile && formOfProfile(profile);
  };
  let isAnswered = false;
  const saved = await changeRecord(`monitoring profile ${id}`, read, change, async (form) => {
    await save(form);
    isAnswered = true;
  });
  // Otherwise the new condition waits for the next value.
  if (!isAnswered) {
    await monitoringProfileApi
      .evaluateAllBoundVariables(id)
      .catch((error) => logFailure('A condition was not looked at right away', error));
  }
  return saved;
}

/** A single one can't be asked for: it comes with all that could watch the same. */
export async function readProfile(id: number, { variableId = 0, metric }: Watched) {
  const { loadAvailable, loadAvailableByMetric } = monitoringProfileActions;
  const profiles = await store.dispatch(
    metric ? loadAvailableByMetric({ metric }) : loadAvailable({ variableId }),
  );
  return profiles.find((one) => one.id === id);
}
