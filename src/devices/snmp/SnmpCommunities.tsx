/*
 * Draws the two community fields of the SNMP editor. It keeps no state: what is typed lives in the
 * form of the editor, reached through field, and stored tells which communities are already known.
 */
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import type { useFormValues } from '@/kit/form/useFormValues';
import { translate } from './snmp.texts';
import type { SnmpForm, storedCommunities } from './snmpCredentials';

interface SnmpCommunitiesProps extends Pick<ReturnType<typeof useFormValues<SnmpForm>>, 'field'> {
  stored: ReturnType<typeof storedCommunities>;
}

/** What versions 1 and 2 ask for: a word for reading and one for writing. */
export function SnmpCommunities({ field, stored }: SnmpCommunitiesProps) {
  // Each field is judged alone. If only the reading community is stored, that field may stay empty
  // and says that the old one stays, while the writing community is still required.
  return (
    <>
      <Field
        label={translate('SNMP_CREDENTIAL_MANAGER.READ_COMMUNITY')}
        hint={stored.readCommunity && translate('SNMP_CREDENTIAL_MANAGER.STAYS')}
        required={!stored.readCommunity}
        {...field('readCommunity')}
      >
        {(control) => <PasswordInput {...control} isStored={Boolean(stored.readCommunity)} />}
      </Field>
      <Field
        label={translate('SNMP_CREDENTIAL_MANAGER.WRITE_COMMUNITY')}
        hint={stored.writeCommunity && translate('SNMP_CREDENTIAL_MANAGER.STAYS')}
        required={!stored.writeCommunity}
        {...field('writeCommunity')}
      >
        {(control) => <PasswordInput {...control} isStored={Boolean(stored.writeCommunity)} />}
      </Field>
    </>
  );
}
