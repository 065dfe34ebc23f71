import type { WriteOptions } from '@/api/write';
import { openLayer } from '@/kit/layers/openLayer';
import type { DriverCredentials, DriverParameter } from '@/requests/scripts/scriptRecords';
import { ScriptSetupPopup } from './ScriptSetupPopup';

/** What a script needs before it runs on a device. */
export interface SetupQuestion {
  existingParameters?: readonly DriverParameter[];
  isAuthenticationRequired: boolean;
  /** Offers to keep the user name and password for later runs. */
  showStoreCredentialsCheckbox?: boolean;
  /** On a site shared by somebody else the values can only be looked at. */
  isCollaborated?: boolean;
  /** Where the values are stored at once: the window stays open until they are. */
  save?: (
    setup: ScriptSetup,
    compare: (stored: readonly DriverParameter[]) => void,
  ) => Promise<void>;
  renews?: WriteOptions['renews'];
}

export interface ScriptSetup {
  credentials?: DriverCredentials;
  parameters?: DriverParameter[];
  /** Those of them that were changed. */
  changedParameters: DriverParameter[];
}

/** Nothing, when it was cancelled. */
export const askForSetup = (question: SetupQuestion): Promise<ScriptSetup | undefined> =>
  openLayer(ScriptSetupPopup, question).closed;
