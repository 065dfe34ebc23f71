/*
 * Shows whether the D-Tools import is on and lets the user switch it. The current value is not
 * kept here: it is derived from the list of connected services. A choice goes to the service
 * first, then into the store and into the settings of the user, so that the rest of the program
 * agrees with what was saved.
 */
import './dtools.labels.texts';
import '@/alerts/alerts.labels.texts';
import { useAnswer } from '@/api/useAnswer';
import { TabsHeader } from '@/components/header/TabsHeader';
import { Loaded } from '@/components/Loaded';
import { sendWithLoader } from '@/devices/actions/sendWithLoader';
import { store } from '@/domain/core/store';
import {
  ExternalIntegrationsConnect,
  ExternalIntegrationsDisconnectByName,
  ID_DTOOLS,
} from '@/domain/people/externalIntegrations';
import { connectedServices } from '@/domain/people/externalIntegrationsInit';
import { Card } from '@/kit/Card';
import { Field } from '@/kit/form/Field';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { inject } from '@/platform/injector';
import { translate as translateIntegrations } from '../integrations.texts';
import { translate } from './dtools.texts';
import '../IntegrationsScreen.css';

/**
 * Looked for among the connected services and written on saving, so both sides need the same name.
 * The box in dtools.parts carries it as well.
 */
const SERVICE = 'DTOOLS';

/**
 * The titles are translated once, when this module loads. The const assertion lets Choice take its
 * values from this list.
 */
const OPTIONS = [
  {
    value: 'DISABLED',
    title: translate('DISABLED'),
    hint: translate('EXTERNAL_INTEGRATIONS.D_TOOLS.INTEGRATION_NOT_ACTIVE'),
  },
  {
    value: 'ENABLED',
    title: translate('ENABLED'),
    hint: translate('EXTERNAL_INTEGRATIONS.D_TOOLS.INTEGRATION_ACTIVE'),
  },
] as const;

type Choice = (typeof OPTIONS)[number]['value'];

/** Whether the sites of the account offer the import of planned projects. */
export function DtoolsSetting() {
  const reply = useAnswer(connectedServices());
  return (
    <div className="tvx-integrations">
      <TabsHeader
        title={translate('DTOOLS.NAME')}
        path={[
          {
            label: translateIntegrations('EXTERNAL_INTEGRATIONS.SECTION_TITLE'),
            to: 'app.external_integrations',
          },
        ]}
      />
      <div className="tvx-integrations__tab">
        <Loaded reply={reply}>
          {(connected) => (
            <Card Component="section" p="md" style={{ maxWidth: 560 }}>
              <Field<Choice>
                label={translate('DTOOLS.SETTING')}
                value={
                  connected.some(({ serviceName }) => serviceName === SERVICE)
                    ? 'ENABLED'
                    : 'DISABLED'
                }
                onChange={(choice) => void save(choice)}
              >
                {(control) => <RadioGroup {...control} options={OPTIONS} />}
              </Field>
            </Card>
          )}
        </Loaded>
      </div>
    </div>
  );
}

/** The choice shows once the service has accepted it. */
const save = (choice: Choice) =>
  sendWithLoader(
    async () => {
      // Has to come first and be awaited: if it rejects, nothing below runs, and the store and the
      // user keep the old state.
      await inject('settingsService').saveDToolsSettings(choice);
      const isOn = choice === 'ENABLED';
      // Connecting passes the id, the kind and the name, whereas disconnecting needs the name
      // alone.
      store.dispatch(
        isOn
          ? ExternalIntegrationsConnect({ id: ID_DTOOLS, kind: 'system', serviceName: SERVICE })
          : ExternalIntegrationsDisconnectByName(SERVICE),
      );
      const user = inject('userService').getUser();
      // The other settings are spread in first, so that only dtools changes in the object handed
      // over.
      user.update({ settings: { ...user.settings, dtools: isOn } });
    },
    { loading: 'SAVING', done: 'OPERATION_DONE', failed: 'DTOOLS.SETTING_NOT_SAVED' },
  );
