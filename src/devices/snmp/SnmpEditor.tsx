import { useRef, useState } from 'react';
import { mayChangeSnmpDefault } from '@/entities/userRights';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { TickField } from '@/kit/form/TickField';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import { SnmpCommunities } from './SnmpCommunities';
import { SnmpUser } from './SnmpUser';
import { saveSnmpCredentials } from './saveSnmpCredentials';
import { storedCommunities, toDeviceCredentials, toSnmpForm } from './snmpCredentials';

interface SnmpEditorProps extends OpenedProps {
  deviceId: number;
  /** With whether something was saved. */
  onCloseClick(isSaved?: boolean): void;
}

const VERSIONS = [
  { value: '1', title: 'v1' },
  { value: '2', title: 'v2c' },
  { value: '3', title: 'v3' },
] as const;

/** How the agent reads a device, and on demand all others of the site that have nothing of their own. */
export function SnmpEditor({ show, onCloseClick, deviceId }: SnmpEditorProps) {
  const [known] = useState(() => readKnown(deviceId));
  const form = useFormValues(() => toSnmpForm(known.stored));
  const [isDefault, setDefault] = useState(false);
  const isSaved = useRef(false);
  const { values, field } = form;

  async function save() {
    await saveSnmpCredentials(toDeviceCredentials(values, known.stored), {
      deviceIds: [deviceId],
      defaultOf: isDefault ? known.siteId : undefined,
    });
    isSaved.current = true;
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick(isSaved.current)}
      icon="key"
      title={translate('SNMP_CREDENTIAL_MANAGER.EDIT_SNMP_TITLE_DEVICE')}
      subTitle={known.name}
      submitText={translate('KIT.SAVE')}
      onSubmit={save}
      failed="SNMP_CREDENTIAL_MANAGER.NOT_SAVED"
    >
      <Field label={translate('SNMP_CREDENTIAL_MANAGER.VERSION')} {...field('version')}>
        {(control) => <RadioGroup {...control} options={VERSIONS} />}
      </Field>
      {values.version === '3' ? (
        <SnmpUser {...form} hasAllProtocols={known.hasAllProtocols} />
      ) : (
        <SnmpCommunities {...form} stored={storedCommunities(known.stored)} />
      )}
      {known.mayChangeDefault && (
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

/** As it was when the editor opened: a refresh must not change what somebody types over. */
function readKnown(deviceId: number) {
  const device = inject('deviceService').getDevice(deviceId);
  const { capabilities } = device?.getAgent() ?? {};
  return {
    name: device?.enriched_name,
    siteId: device?.agent_id,
    stored: structuredClone(device?.snmp_authentication),
    hasAllProtocols: !capabilities || capabilities.includes('SNMPV3_ADVANCED_ALGORITHMS'),
    mayChangeDefault: mayChangeSnmpDefault(inject('userService').getUser()) === true,
  };
}
