/*
 * Fetches an agreement page by its address and opens it to be read, with links that swap it for a
 * neighbouring page.
 */
import { logFailure } from '@/api/failure';
import { httpClient } from '@/api/sessionClient';
import { openLayer } from '@/kit/layers/openLayer';
import type { TextKey } from '@/platform/texts';
import { AgreementDialog } from './AgreementDialog';
import './agreements.texts';

export interface AgreementFileOptions {
  title?: TextKey;
  subTitle?: string;
}

/** Shows an agreement to read, and from there the other one, whose page lies in the same folder. */
export async function showAgreementFromFile(
  address: string,
  options: AgreementFileOptions = {},
): Promise<void> {
  const { data } = await httpClient.get<string>(address, { answer: 'text', isAnonymous: true });
  // "/static/terms-conditions/3-0.html" gives "/static/terms-conditions/", and the name "privacy"
  // then leads to "/static/terms-conditions/privacy.html".
  const folder = address.slice(0, address.lastIndexOf('/') + 1);
  const dialog = openLayer(AgreementDialog, {
    title: address.includes('privacy') ? 'AGREEMENT.PP' : 'AGREEMENT.TC',
    subTitle: '',
    ...options,
    html: data,
    address,
    mustAnswer: false,
    // Runs on a later click, when dialog is already assigned. The next page gets no options, so
    // its title follows from its own address.
    switchToOtherAgreement(name) {
      dialog.close();
      showAgreementFromFile(`${folder}${name}.html`).catch((error) =>
        logFailure('An agreement could not be shown', error),
      );
    },
  });
}
