/*
 * Draws the version 3 fields of the SNMP editor: the user, then a protocol and its key for
 * authentication and for encryption. The values live in the form of the editor, and choosing a
 * protocol replaces several of them in one step so that no key outlasts the protocol it was typed
 * for.
 */
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import type { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { Select } from '@/kit/select/Select';
import { translate } from './snmp.texts';
import type { SnmpForm } from './snmpCredentials';
import { AUTHENTICATION_PROTOCOL, BASIC_PROTOCOLS, ENCRYPTION_METHOD } from './snmpProtocols';
import './SnmpUser.css';

/**
 * Takes the whole form, not just field, because a choice here changes more than one value at once.
 */
interface SnmpUserProps extends ReturnType<typeof useFormValues<SnmpForm>> {
  /** Older agents know only some. */
  hasAllProtocols: boolean;
}

/** What version 3 asks for: a user, and a key for each protocol. */
export function SnmpUser({ values, setValues, field, hasAllProtocols }: SnmpUserProps) {
  // A protocol beyond the basic ones stays on offer while it is the chosen one, so the select can
  // still show it. Once a basic one is chosen, the former drops out on the next render. A nameless
  // entry becomes the empty value, shown as none.
  const optionsOf = (protocols: readonly (string | undefined)[], chosen: string) => [
    {
      key: 'protocols',
      items: protocols
        .filter((name) => hasAllProtocols || BASIC_PROTOCOLS.includes(name) || name === chosen)
        .map((name) =>
          name ? { value: name } : { value: '', title: translate('SNMP_CREDENTIAL_MANAGER.NONE') },
        ),
    },
  ];
  // The empty value hides the key field beside it. Choosing another authentication protocol
  // empties encryptionType too, so the encryption key field goes away with it until encryption is
  // chosen again.
  return (
    <>
      <Field label={translate('SNMP_CREDENTIAL_MANAGER.USER')} required {...field('user')}>
        {(control) => <Input autoComplete="off" {...control} />}
      </Field>
      <div className="tvx-snmp-pair">
        <Field
          label={translate('SNMP_CREDENTIAL_MANAGER.AUTHENTICATION')}
          value={values.authentication}
          onChange={(authentication) =>
            // Another protocol needs another key, and without one nothing is encrypted.
            setValues({ ...values, authentication, password: '', encryptionType: '' })
          }
        >
          {(control) => (
            <Select
              {...control}
              groups={optionsOf(AUTHENTICATION_PROTOCOL, values.authentication)}
            />
          )}
        </Field>
        {values.authentication && (
          <Field
            label={translate('SNMP_CREDENTIAL_MANAGER.AUTHENTICATION_KEY')}
            required
            {...field('password')}
          >
            {(control) => <PasswordInput {...control} />}
          </Field>
        )}
      </div>
      <div className="tvx-snmp-pair">
        <Field
          label={translate('SNMP_CREDENTIAL_MANAGER.ENCRYPTION')}
          value={values.encryptionType}
          onChange={(encryptionType) => setValues({ ...values, encryptionType, encryptionKey: '' })}
        >
          {(control) => (
            <Select {...control} groups={optionsOf(ENCRYPTION_METHOD, values.encryptionType)} />
          )}
        </Field>
        {values.encryptionType && (
          <Field
            label={translate('SNMP_CREDENTIAL_MANAGER.ENCRYPTION_KEY')}
            required
            {...field('encryptionKey')}
          >
            {(control) => <PasswordInput {...control} />}
          </Field>
        )}
      </div>
    </>
  );
}
