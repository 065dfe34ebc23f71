/*
 * Downloads the Windows installer: the service is asked for a personal link, which is kept for
 * later clicks. If that fails or takes too long, the usual file is downloaded, and the next click
 * asks again.
 */
import { useRef, useState } from 'react';
import { logFailure } from '@/api/failure';
import { httpClient } from '@/api/sessionClient';
import { followDownload } from '@/platform/files';
import { track } from '@/platform/track';
import { translate } from '../setup.texts';
import { installerAddress } from './configurableAgents';

/** Nobody waits longer for a file of their own: the usual one does as well. */
const PATIENCE = 15_000;

export interface Installer {
  isLoading: boolean;
  isAskedFor: boolean;
  download(): Promise<void>;
}

async function prepareLink(): Promise<string> {
  const { data } = await httpClient.post<{ download_link?: unknown }>(
    installerAddress('executable/tarvex_windows'),
    undefined,
    { timeout: PATIENCE },
  );
  // A missing link becomes the string "undefined", which the pattern refuses like any other value
  // without http or https in front.
  const link = String(data.download_link);
  if (!/^https?:\/\//i.test(link)) throw new Error('The service prepared no download link');
  return link;
}

/** The installer for Windows: the service prepares one for each person, once. */
export function useInstaller(): Installer {
  const prepared = useRef<string>(undefined);
  const [isLoading, setLoading] = useState(false);
  const [isAskedFor, setAskedFor] = useState(false);

  async function download() {
    setLoading(true);
    setAskedFor(true);
    // Has to be read before the link is stored: it tells that this click waited for the service,
    // after which browsers may refuse a new window.
    const isLate = !prepared.current;
    try {
      prepared.current ??= await prepareLink();
    } catch (error) {
      logFailure('The installer could not be prepared', error);
    }
    followDownload(
      prepared.current ??
        translate(
          'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.FALLBACK_DOWNLOAD_LINK',
        ),
      translate('AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.FILENAME'),
      isLate,
    );
    setLoading(false);
    track('AGENT_SOFTWARE_DOWNLOAD', { download_platform: 'windows' });
  }
  return { isLoading, isAskedFor, download };
}
