/*
 * Asks for the credentials of one documentation system and connects it. The inputs are built from
 * `system.fields`, and what is typed gathers in `form` by field name. On submit `connect` sends
 * the trimmed values to the service and then puts the new connection into the store. When that
 * fails, `explains` tells refused credentials and a connection made by somebody else in words of
 * their own.
 */
import { useState } from 'react';
import { isFailure } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import { tellRefusal } from '@/api/write';
import { store } from '@/domain/core/store';
import { ExternalIntegrationsConnect } from '@/domain/people/externalIntegrations';
import { connectedServices } from '@/domain/people/externalIntegrationsInit';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { Input } from '@/kit/Input';
import { inject } from '@/platform/injector';
import { externalIntegrationHandler } from '@/requests/integrations/externalIntegrationHandler';
import { translate } from '../documentation.texts';
import type { DocumentationSystem } from '../documentationSystems';
import './ConnectForm.css';

/** The credentials of the other system. They are sent once, and kept nowhere here. */
export function ConnectForm({ system }: { system: DocumentationSystem }) {
  // A field that nobody has typed into has no entry yet, which is why both readers fall back to an
  // empty string.
  const [form, setForm] = useState<Record<string, string>>({});

  async function connect() {
    // Goes by the fields of the system, not by what was typed, so each field is sent: ' abc ' goes
    // out as 'abc', an untouched one as an empty string.
    const credentials = Object.fromEntries(
      system.fields.map(({ name }) => [name, (form[name] ?? '').trim()]),
    );
    // A refusal throws here, before the store is touched.
    const { id } = await externalIntegrationHandler.connectService(system.id, credentials);
    // Just the fields with a `stored` name reach the store, under that name: `stored: 'url'` gives
    // the pair of 'url' and the typed address. The others are dropped by the empty array.
    const stored = system.fields.flatMap(({ name, stored }) =>
      stored ? [[stored, credentials[name]]] : [],
    );
    // The fixed properties follow the spread, so no stored field can replace them. ConnectionCard
    // removes the connection by the same upper-case name.
    store.dispatch(
      ExternalIntegrationsConnect({
        ...Object.fromEntries(stored),
        id,
        kind: 'system',
        serviceName: system.id.toUpperCase(),
      }),
    );
  }

  /** A refused key is not the fault of this service: it is told in the words of the other system. */
  function explains(error: unknown): boolean {
    if (isFailure(error, 409)) {
      // The screen turns to what is there, and would take along what the form says.
      renewAnswers([connectedServices()]);
      tellRefusal(
        translate('DOCUMENTATION.NOT_CONNECTED'),
        translate('DOCUMENTATION.CONNECTED_MEANWHILE', { documentationName: system.name }),
      );
      return true;
    }
    // Any status other than 409, 401 and 403 gives false, and nothing has been told here.
    if (!isFailure(error, 401) && !isFailure(error, 403)) return false;
    // Not awaited, since the answer of `explains` is a plain boolean. The subtitle is left out
    // when the system has no text for it.
    void inject('tvxPopup').alert({
      type: 'negative',
      title: system.invalidLoginTitle,
      ...(system.invalidLoginDescription && { subTitle: system.invalidLoginDescription }),
    });
    return true;
  }

  return (
    <TitledCard
      className="tvx-documentation-connection"
      title={translate('DOCUMENTATION.CONNECT')}
      hint={system.connectionDescription}
    >
      <Form
        submitText={translate('DOCUMENTATION.CONNECT')}
        onSubmit={connect}
        failed="DOCUMENTATION.NOT_CONNECTED"
        explains={explains}
      >
        {system.fields.map(({ name, label, isSecret, isAddress, testId }) => (
          <Field
            key={name}
            label={label}
            required
            value={form[name] ?? ''}
            onChange={(value) => setForm((before) => ({ ...before, [name]: value }))}
          >
            {(control) =>
              isSecret ? (
                <PasswordInput {...control} data-testid={testId} />
              ) : (
                <Input
                  autoComplete="off"
                  inputMode={isAddress ? 'url' : undefined}
                  data-testid={testId}
                  {...control}
                />
              )
            }
          </Field>
        ))}
      </Form>
    </TitledCard>
  );
}
