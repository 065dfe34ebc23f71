/*
 * Edits the SNMP credentials of one or more devices in a popup. One form holds the values for all
 * versions, and the chosen version decides which fields are drawn. On saving, empty communities
 * are first filled from a new reading, then the result goes to onSave, and closing reports whether
 * that succeeded.
 */
import '../bulk/bulk.texts';
import { useRef, useState } from 'react';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { TickField } from '@/kit/form/TickField';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { inject } from '@/platform/injector';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { SnmpCommunities } from './SnmpCommunities';
import { SnmpUser } from './SnmpUser';
import { translate } from './snmp.texts';
import {
  leavesCommunity,
  type SnmpChanges,
  storedCommunities,
  toCommonForm,
  toDeviceCredentials,
} from './snmpCredentials';

export type SnmpDevice = Pick<DeviceRecord, 'id' | 'agent_id' | 'name' | 'snmp_authentication'>;

interface SnmpEditorProps extends OpenedProps {
  /** As they were when it opened: a refresh must not change what somebody types over. */
  devices: readonly SnmpDevice[];
  /** For a site that may take the same credentials as its default. */
  offersDefault?: boolean;
  /** Why they are asked for. */
  hint?: string | undefined;
  /**
   * Has to reject when saving fails: if it resolves, the editor counts the credentials as saved.
   */
  onSave(credentials: SnmpChanges, isDefault: boolean): Promise<unknown>;
  /** Called with whether something was saved. */
  onCloseClick(isSaved?: boolean): void;
}

/**
 * The values are texts, as in the form, where the version is compared with '3'.
 */
const VERSIONS = [
  { value: '1', title: 'v1' },
  { value: '2', title: 'v2c' },
  { value: '3', title: 'v3' },
] as const;

/** How agents read devices. */
export function SnmpEditor({
  show,
  onCloseClick,
  devices,
  offersDefault = false,
  hint,
  onSave,
}: SnmpEditorProps) {
  // The initializer runs on the first render alone, so later devices don't reset the form.
  const [opened] = useState(() => toCommonForm(devices));
  // Kept apart from the opened form because a reading during saving may replace it.
  const [stored, setStored] = useState(opened.stored);
  const form = useFormValues(opened.form);
  const [isDefault, setDefault] = useState(false);
  // A ref, since it is read only on closing and needs no new render.
  const isSaved = useRef(false);
  const { values, field } = form;

  /** What is left empty stays as it is by now: a colleague may have changed it since. */
  async function readCredentials() {
    // Nothing was left to the stored communities, so no request is needed.
    if (!leavesCommunity(values)) return toDeviceCredentials(values);
    const ids = devices.map(({ id }) => id);
    const { data } = await graphqlHandler.getDeviceSNMPAuthenticationInformation(ids);
    const latest = toCommonForm(data.devices.data).stored;
    // Must come before the check below: if a community is no longer common, its field turns
    // required although the save fails.
    setStored(latest);
    const credentials = toDeviceCredentials(values, latest);
    // One missing community is enough to stop; nothing has been sent to onSave by then.
    const isKnown = credentials.snmp_read_community && credentials.snmp_write_community;
    // The empty field asks for it now.
    if (!isKnown) throw new Error('The devices have no common community any more');
    return credentials;
  }
  async function save() {
    // The credentials are read first, so a failure there skips onSave and leaves isSaved false.
    // After an earlier success it stays true.
    await onSave(await readCredentials(), isDefault);
    isSaved.current = true;
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick(isSaved.current)}
      icon="key"
      title={translate('SNMP_CREDENTIAL_MANAGER.EDIT_SNMP_TITLE_DEVICE')}
      subTitle={
        devices.length === 1
          ? devices[0]?.name
          : translate('EDIT_COLUMN.DEVICES', { count: devices.length })
      }
      submitText={translate('KIT.SAVE')}
      onSubmit={save}
      failed="SNMP_CREDENTIAL_MANAGER.NOT_SAVED"
    >
      <Field label={translate('SNMP_CREDENTIAL_MANAGER.VERSION')} hint={hint} {...field('version')}>
        {(control) => <RadioGroup {...control} options={VERSIONS} />}
      </Field>
      {values.version === '3' ? (
        <SnmpUser {...form} hasAllProtocols={devices.every(knowsAllProtocols)} />
      ) : (
        <SnmpCommunities {...form} stored={storedCommunities(stored)} />
      )}
      {offersDefault && (
        <TickField
          label={translate('SNMP_CREDENTIAL_MANAGER.AS_DEFAULT')}
          hint={translate('SNMP_CREDENTIAL_MANAGER.AS_DEFAULT_HINT')}
          value={isDefault}
          onChange={setDefault}
        />
      )}
    </FormPopup>
  );
}

/**
 * An agent that is unknown or names no capabilities counts as knowing all protocols. The editor
 * asks this of every device, so a single agent whose list lacks the capability narrows the choice
 * for all.
 */
function knowsAllProtocols({ agent_id }: SnmpDevice): boolean {
  const { capabilities } = inject('agentService').getAgent(agent_id) ?? {};
  return !capabilities || capabilities.includes('SNMPV3_ADVANCED_ALGORITHMS');
}
