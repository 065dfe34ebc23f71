import { changeRecord } from '@/api/changeRecord';
import { monitoringProfileFromRecord } from '@/domain/alerts/monitoringProfile';
import { monitoringProfileApi } from '@/requests/alerts/monitoringProfiles';
import { formOfProfile, joinProfileForm, type ProfileForm } from './profileForm';

/** What the profile watches: one variable, or one metric everywhere. */
export interface Watched {
  variableId?: number | undefined;
  metric?: string | undefined;
}

/** Saves what was changed in the form. Colleagues may have changed the rest since it opened. */
export function changeProfile(
  id: number,
  watched: Watched,
  [opened, edited]: readonly [opened: ProfileForm, edited: ProfileForm],
  save: (form: ProfileForm) => Promise<unknown>,
): Promise<ProfileForm> {
  const change = (now: ProfileForm) => joinProfileForm(now, opened, edited);
  return changeRecord(`monitoring profile ${id}`, () => readProfile(id, watched), change, save);
}

/** A single one can't be asked for: it comes with all that could watch the same. */
async function readProfile(id: number, { variableId = 0, metric }: Watched) {
  const { getAvailable, getByMetric } = monitoringProfileApi;
  const { data } = await (metric ? getByMetric(metric) : getAvailable(variableId));
  const record = data.find((one) => one.id === id);
  return record && formOfProfile(monitoringProfileFromRecord(record));
}
