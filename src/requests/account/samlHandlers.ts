import { tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';

const base = () => inject('configService').getSAMLUrl();
const request = tvxResource('sso/user/:username', { base });
const token = tvxResource('token/:token', { base });

interface SAMLRequest {
  token: string;
  /** Address of the identity provider. */
  saml_sso: string;
}

/** How a single sign-on went; who was accepted gets what opens a session. */
export interface SAMLToken {
  status?: string;
  user_id?: number;
  key_id?: number;
  key?: string;
}

export const SAMLSSORequestHandler = {
  postSAMLSSORequest: (username: string, state: string, needsPolling: boolean) =>
    request.post<SAMLRequest>(
      { username: username.toLowerCase() },
      { state, needs_polling: needsPolling },
    ),
};

export const SAMLTokenHandler = {
  getSAMLToken: (samlToken: string) => token.get<SAMLToken>({ token: samlToken }),
};
