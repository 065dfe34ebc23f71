import { useState } from 'react';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { openLayer } from '@/kit/layers/openLayer';
import { Radio } from '@/kit/Radio';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { askForEndpoint } from './askForEndpoint';
import { translate } from './otherForms.texts';
import './EnvironmentSelector.css';

/** Where the next sign-in goes, as far as it was chosen on this screen. */
export interface Environment {
  host?: string;
  /** A cell's own address; the sign-in then skips the pivot. */
  endpoint?: string;
}

interface EnvironmentSelectorProps extends OpenedProps {
  chosen: string;
  onChoose: (environment: Environment) => void;
}

const CUSTOM = 'custom';

export function openEnvironmentSelector(
  chosen: string | undefined,
  onChoose: EnvironmentSelectorProps['onChoose'],
): void {
  openLayer(EnvironmentSelector, { chosen: chosen ?? inject('configService').getHost(), onChoose });
}

function EnvironmentSelector({ chosen, onChoose, show, onCloseClick }: EnvironmentSelectorProps) {
  const [environmentHost, setEnvironmentHost] = useState(chosen);
  const config = inject('configService');

  const setEnvironment = async (host: string) => {
    setEnvironmentHost(host);
    const endpoint = host === CUSTOM ? await askForEndpoint() : undefined;
    // The stored ones belong to the former environment.
    inject('$localStorage').remove('tarvex.cellApiEndpoint');
    inject('$localStorage').remove('tarvex.wssEndpoint');
    if (host === CUSTOM) {
      if (!endpoint) setEnvironmentHost('');
      onChoose(endpoint ? { host, endpoint } : {});
    } else {
      config.setPivotUrl(host);
      onChoose({ host });
    }
  };

  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('LOGIN.ENVIRONMENT.TITLE')}
      heightFitContent
      className="tvx-environments"
    >
      <fieldset className="tvx-environments__list">
        {[...hosts(), CUSTOM].map((host) => (
          <label key={host} htmlFor={`environment-${host}`}>
            <Radio
              id={`environment-${host}`}
              name="environment"
              checked={host === environmentHost}
              // Also the one that is chosen: an endpoint may have to be corrected.
              onClick={() => setEnvironment(host)}
            />
            {host === CUSTOM ? translate('LOGIN.ENVIRONMENT.CUSTOM') : host || location.host}
          </label>
        ))}
      </fieldset>
      <p>{translate('LOGIN.ENVIRONMENT.VERSION', { version: config.getVersion() })}</p>
    </Modal>
  );
}

/** A pivot on the page's own origin has no protocol to ask another host with. */
function hosts(): string[] {
  const others = settings.TARVEX_ENGINE_PROTOCOL ? settings.SERVICE_HOSTS : [];
  return [...new Set([inject('configService').getHost(), ...others])];
}
