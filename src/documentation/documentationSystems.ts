import type { IconName } from '@/kit/SvgIcon';
import { translate } from './documentation.texts';

interface CredentialField {
  name: string;
  testId: string;
  label: string;
  isSecret?: boolean;
  isAddress?: boolean;
  /** What the connection tells of it later. */
  stored?: 'url' | 'public_key' | 'company_id';
}

/** A documentation system in its own words. */
export interface DocumentationSystem {
  /** As the service calls it in its paths. */
  id: string;
  name: string;
  singleAsset: string;
  assets: string;
  singleOrganization: string;
  /** Without it organizations have no locations. */
  location?: string;
  /** The state of its screen. */
  state: string;
  matchState: string;
  iconName: IconName;
  connectionDescription: string;
  invalidLoginTitle: string;
  invalidLoginDescription?: string;
  fields: readonly CredentialField[];
}

const itGlue: DocumentationSystem = {
  id: 'itglue',
  name: translate('EXTERNAL_INTEGRATIONS.IT_GLUE.NAME'),
  singleAsset: translate('DOCUMENTATION.WORDS.CONFIGURATION'),
  assets: translate('DOCUMENTATION.WORDS.CONFIGURATIONS'),
  singleOrganization: translate('DOCUMENTATION.WORDS.ORGANIZATION'),
  location: translate('DOCUMENTATION.WORDS.LOCATION'),
  state: 'app.itGlue',
  matchState: 'app.itGlue.deviceMatcher',
  iconName: 'it-glue',
  connectionDescription: translate('EXTERNAL_INTEGRATIONS.IT_GLUE.SECONDARY_DESCRIPTION'),
  invalidLoginTitle: translate('EXTERNAL_INTEGRATIONS.IT_GLUE.API_KEY_VALUE_ERROR.TITLE'),
  invalidLoginDescription: translate(
    'EXTERNAL_INTEGRATIONS.IT_GLUE.API_KEY_VALUE_ERROR.DESCRIPTION',
  ),
  fields: [
    {
      name: 'api_key',
      testId: 'apiKey',
      label: translate('DOCUMENTATION.API_KEY'),
      isSecret: true,
    },
  ],
};

const syncro: DocumentationSystem = {
  id: 'syncromsp-doc',
  name: translate('EXTERNAL_INTEGRATIONS.SYNCROMSP.NAME'),
  singleAsset: translate('DOCUMENTATION.WORDS.ASSET'),
  assets: translate('DOCUMENTATION.WORDS.ASSETS'),
  singleOrganization: translate('DOCUMENTATION.WORDS.CUSTOMER'),
  state: 'app.syncroMSPDoc',
  matchState: 'app.syncroMSPDoc.deviceMatcher',
  iconName: 'syncromsp',
  connectionDescription: translate('EXTERNAL_INTEGRATIONS.SYNCROMSP.SECONDARY_DESCRIPTION'),
  invalidLoginTitle: translate('EXTERNAL_INTEGRATIONS.SYNCROMSP.INVALID_LOGIN.TITLE'),
  invalidLoginDescription: translate('EXTERNAL_INTEGRATIONS.SYNCROMSP.INVALID_LOGIN.DESCRIPTION'),
  fields: [
    {
      name: 'base_url',
      testId: 'apiUrl',
      label: translate('DOCUMENTATION.API_URL'),
      isAddress: true,
      stored: 'url',
    },
    {
      name: 'bearer_token',
      testId: 'bearerToken',
      label: translate('DOCUMENTATION.BEARER_TOKEN'),
      isSecret: true,
    },
  ],
};

const connectWise: DocumentationSystem = {
  id: 'connectwise-doc',
  name: translate('DOCUMENTATION.CONNECTWISE'),
  singleAsset: translate('DOCUMENTATION.WORDS.CONFIGURATION'),
  assets: translate('DOCUMENTATION.WORDS.CONFIGURATIONS'),
  singleOrganization: translate('DOCUMENTATION.WORDS.COMPANY'),
  location: translate('DOCUMENTATION.WORDS.SITE'),
  state: 'app.connectwiseDoc',
  matchState: 'app.connectwiseDoc.deviceMatcher',
  iconName: 'connectwise-manage',
  connectionDescription: translate(
    'EXTERNAL_INTEGRATIONS.CONNECTWISE_MANAGE.SECONDARY_DESCRIPTION',
  ),
  invalidLoginTitle: translate('EXTERNAL_INTEGRATIONS.CONNECTWISE_MANAGE.CREDENTIALS_ERROR.TITLE'),
  fields: [
    {
      name: 'company_id',
      testId: 'company_id',
      label: translate('DOCUMENTATION.COMPANY_NAME'),
      stored: 'company_id',
    },
    {
      name: 'base_url',
      testId: 'base_url',
      label: translate('DOCUMENTATION.API_ENDPOINT'),
      isAddress: true,
      stored: 'url',
    },
    {
      name: 'public_key',
      testId: 'public_key',
      label: translate('DOCUMENTATION.PUBLIC_KEY'),
      stored: 'public_key',
    },
    {
      name: 'private_key',
      testId: 'private_key',
      label: translate('DOCUMENTATION.PRIVATE_KEY'),
      isSecret: true,
    },
  ],
};

export const DocumentationSystemsConfig = [itGlue, syncro, connectWise] as const;
