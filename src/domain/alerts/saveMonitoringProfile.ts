/*
 * Creates and changes monitoring profiles, which takes several requests in a row: the condition,
 * the contacts, an evaluation and, for a new one, the variable. The store changes only after the
 * last request has succeeded, so a failure midway leaves it untouched although the service may
 * have carried out a part. For a new profile, onBegun and begun let the caller take up such a
 * part-made one again. Creating and updating check their parameters first and are exported
 * wrapped, so that a failure is logged and still reaches the caller; changing just the contacts
 * does neither.
 */
import { logAndThrow } from '@/api/logAndThrow';
import { sanitizeScalableUnit } from '@/kit/values/unitScales';
import { monitoringProfileApi, type ProfileCondition } from '@/requests/alerts/monitoringProfiles';
import { noteWrite } from '../core/acceptedWrites';
import { requiredParametersAreValid } from '../core/requiredParametersAreValid';
import type { AppThunk } from '../core/store';
import { monitoringProfilesSelectors } from './monitoringProfilesSelectors';
import { monitoringProfilesChanges } from './monitoringProfilesSlice';

interface Condition {
  name: string;
  operands: string[];
  operandsUnit: string | null | undefined;
  operatorId: number;
  operatorName: string;
}

interface NewProfile extends Condition {
  variableId: number;
  variablePath: string;
  variableMetric: string | undefined;
  contactChannelIds: readonly number[];
  /** Goes on with a profile whose making was interrupted, instead of making a second one. */
  begun?: BegunProfile | undefined;
  /** Told as soon as the service has it, before it watches anything. */
  onBegun?: (profile: BegunProfile) => void;
}

export interface BegunProfile {
  id: number;
  /** Who may be told already. */
  contactChannelIds: readonly number[];
}

interface ChangedContacts {
  monitoringProfileId: number;
  addedContactsIds: readonly number[];
  removedContactsIds: readonly number[];
}

/**
 * These have to match the property names of the parameters, because check looks the values up by
 * them.
 */
const REQUIRED = ['name', 'operatorId', 'operatorName'];

/**
 * The service gets the operator by its id; operatorName goes into the store alone. The callers
 * store operands_unit from this result rather than the unit they were given, so that the store
 * holds what was sent.
 */
function conditionOf({ name, operands, operandsUnit, operatorId }: Condition): ProfileCondition {
  return {
    name,
    function_id: operatorId,
    operands,
    operands_unit: sanitizeScalableUnit(operandsUnit),
  };
}

function check(required: string[], operation: string, parameters: object): void {
  // What is not named at all would not be missed.
  const expected = Object.fromEntries(required.map((name) => [name, undefined]));
  // The order of the spreads matters: given values replace the undefined placeholders, and a name
  // that was left out stays in the object as undefined, where it is noticed.
  if (requiredParametersAreValid(required, operation, { ...expected, ...parameters })) return;
  throw new Error(`${operation} lacks something`);
}

async function changeContacts({
  monitoringProfileId: id,
  addedContactsIds,
  removedContactsIds,
}: ChangedContacts): Promise<void> {
  // Additions are finished before removals begin, so a failed addition leaves the former contacts
  // in place. The requests within each group run side by side, and one that fails does not undo
  // the others.
  await Promise.all(addedContactsIds.map((one) => monitoringProfileApi.addContactChannel(id, one)));
  await Promise.all(
    removedContactsIds.map((one) => monitoringProfileApi.removeContactChannel(id, one)),
  );
}

const create =
  ({ begun, onBegun, ...profile }: NewProfile): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Being inside the async function, a failed check rejects instead of throwing at once, and so
    // reaches the catch in named.
    check([...REQUIRED, 'variableId', 'variablePath'], 'createMonitoringProfile', profile);
    const { variableId, variablePath, variableMetric, contactChannelIds } = profile;
    const condition = conditionOf(profile);
    const variable = { path: variablePath, metric: variableMetric };
    // The values may have been edited since the interrupted attempt, so the existing profile is
    // brought up to date instead of being created.
    if (begun) await monitoringProfileApi.update(begun.id, condition);
    const id = begun?.id ?? (await monitoringProfileApi.create(condition, variable));
    const told = begun?.contactChannelIds ?? [];
    // Reported before any request for a contact goes out, and with everyone who may have been
    // added by either attempt: 301 and 302 from before with 302 and 303 wanted give 301, 302 and
    // 303. If this attempt fails too, the next one still knows whom to remove.
    onBegun?.({ id, contactChannelIds: [...new Set([...told, ...contactChannelIds])] });
    await monitoringProfileApi.bindVariable(id, variableId);
    // Wanted contacts are all added, even those in told, because the earlier attempt may not have
    // got to them. With 301 and 302 told and 302 and 303 wanted, 302 and 303 are added and 301 is
    // removed.
    await changeContacts({
      monitoringProfileId: id,
      addedContactsIds: contactChannelIds,
      removedContactsIds: told.filter((one) => !contactChannelIds.includes(one)),
    });
    // A failure here rejects, unlike in bind, and the store is not told. The caller can go on with
    // the profile through begun.
    await monitoringProfileApi.evaluateAllBoundVariables(id);
    noteWrite('monitoring profiles');
    dispatch(
      monitoringProfilesChanges.created({
        id,
        name: profile.name,
        operatorName: profile.operatorName,
        operatorValue: profile.operands,
        operandsUnit: condition.operands_unit,
        contactChannelIds: [...contactChannelIds],
        linkedVariablesCount: 1,
        monitoredDeviceVariable: { variableId, variablePath, variableMetric },
      }),
    );
  };

const update =
  (profile: Condition & ChangedContacts): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    check([...REQUIRED, 'monitoringProfileId'], 'updateMonitoringProfile', profile);
    const { monitoringProfileId: id, name, operatorName, operands } = profile;
    const condition = conditionOf(profile);
    await monitoringProfileApi.update(id, condition);
    await changeContacts(profile);
    await monitoringProfileApi.evaluateAllBoundVariables(id);
    // Read after the requests, so that the list is the one in the store now. From 301 and 302,
    // removing 301 and adding 303 gives 302 and 303; the Set below keeps a contact that was known
    // already from standing there twice. For a profile that is not in the store, updateOne changes
    // nothing.
    const known = monitoringProfilesSelectors.selectById(getState(), id)?.contactChannelIds ?? [];
    const kept = known.filter((one) => !profile.removedContactsIds.includes(one));
    const changes = {
      name,
      operatorName,
      operatorValue: operands,
      operandsUnit: condition.operands_unit,
      contactChannelIds: [...new Set([...kept, ...profile.addedContactsIds])],
    };
    noteWrite('monitoring profiles');
    dispatch(monitoringProfilesChanges.updated({ id, changes }));
  };

/** People who may change nothing else still choose who is told. */
export const updateContactChannels =
  (
    contacts: ChangedContacts & { selectedContactsIds: readonly number[] },
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await changeContacts(contacts);
    // The store takes the selected ids as given and does not work them out from the added and
    // removed ones, so the caller must keep the three lists in agreement.
    const changes = { contactChannelIds: [...contacts.selectedContactsIds] };
    noteWrite('monitoring profiles');
    dispatch(monitoringProfilesChanges.updated({ id: contacts.monitoringProfileId, changes }));
  };

/** A failure stands in the log with the name of the profile. */
const named =
  <Profile extends Condition>(
    verb: 'create' | 'update',
    action: (profile: Profile) => AppThunk<Promise<void>>,
  ) =>
  (profile: Profile): AppThunk<Promise<void>> =>
  (...store) =>
    action(profile)(...store).catch((error) =>
      logAndThrow(`Error - Failed to ${verb} Monitoring Profile ${profile.name}`, error),
    );

export const createProfile = named('create', create);
export const updateProfile = named('update', update);
