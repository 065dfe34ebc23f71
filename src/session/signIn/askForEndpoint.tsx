/*
 * Opens a popup with a single address field and settles with the address typed there. The field
 * writes every change both to its own state, which redraws it, and to an object of the module,
 * because the button's handler stands outside the component and reads the text from that object.
 * One check decides both the error under the field and whether the popup's button lets the address
 * through.
 */
import { useState } from 'react';
import { TextField } from '@/kit/TextField';
import { inject } from '@/platform/injector';
import { translate } from './otherForms.texts';

/** Whoever comes back to correct it finds what was typed. */
const customEnvPopupData = { endpoint: 'https://' };

/** Asks for the address of a cell; settles with nothing when the person gives up. */
export async function askForEndpoint(): Promise<string | undefined> {
  const answer = await inject('tvxPopup').custom({
    title: translate('LOGIN.ENVIRONMENT.SET_CUSTOM'),
    contentTemplate: <EndpointField />,
    buttons: [
      { text: translate('CANCEL'), type: 'tvx-neutral', isCancelButton: true, onTap() {} },
      {
        text: translate('LOGIN.ENVIRONMENT.SAVE'),
        type: 'tvx-positive',
        isOkButton: true,
        onTap(event) {
          const endpoint = customEnvPopupData.endpoint.trim();
          if (!isWebAddress(endpoint)) event.preventDefault();
          return endpoint;
        },
      },
    ],
  });
  // Cancelling returns no text, so anything but a string counts as giving up.
  return typeof answer === 'string' ? answer : undefined;
}

function EndpointField() {
  const [endpoint, setEndpoint] = useState(customEnvPopupData.endpoint);
  return (
    <TextField
      label={translate('LOGIN.ENVIRONMENT.ENDPOINT')}
      type="url"
      value={endpoint}
      onChange={({ target }) => {
        customEnvPopupData.endpoint = target.value;
        setEndpoint(target.value);
      }}
      error={endpoint.length > 'https://'.length && !isWebAddress(endpoint.trim())}
      errorMessage={translate('LOGIN.ENVIRONMENT.INVALID')}
      autoFocus
    />
  );
}

/** The page's content policy lets it ask no others. */
function isWebAddress(text: string): boolean {
  // The pattern turns down "cell.example.com", which has no scheme, and the parse check keeps the
  // constructor below from throwing.
  if (!/^https?:\/\//.test(text) || !URL.canParse(text)) return false;
  const { protocol, origin } = new URL(text);
  return protocol === 'https:' || origin === location.origin;
}
