import { logFailure } from '@/api/failure';
import { askedAhead } from '@/domain/core/askedAhead';
import { fetchScript } from '@/kit/fetchScript';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { type AgreementType, agreementService } from '@/requests/account/agreementService';
import { AgreementRefused } from './agreementRefused';
import { translate } from './agreements.texts';
import { getCurrentVersions, hasAccepted } from './agreementVersions';
import { getCurrentAgreementVersions } from './currentAgreementVersions';
import type { AgreementFileOptions } from './showAgreementFromFile';

declare module '@/platform/injector' {
  interface Services {
    agreementManagementService: typeof agreementManagementService;
  }
}

/** People first see where they are. */
const PAUSE_BEFORE_ASKING = 800;

/** What people accepted, and what is in force where they live. */
export const agreementsOfUser = askedAhead(async () => {
  const [accepted, current] = await Promise.all([
    agreementService.getAcceptedAgreements(),
    getCurrentAgreementVersions(inject('userService').getUser().country),
  ]);
  return { accepted, current };
});

async function openAgreement(version: string, type: AgreementType, mustAnswer: boolean) {
  const [{ html }, { AgreementDialog }] = await Promise.all([
    agreementService.getAgreementHTML(version, type),
    fetchScript(() => import('./AgreementDialog')),
  ]);
  return openLayer(AgreementDialog, {
    html,
    address: agreementService.buildAgreementURL(version, type),
    mustAnswer,
    title: mustAnswer ? `AGREEMENT.CHANGED.${type}` : `AGREEMENT.${type}`,
    subTitle: mustAnswer
      ? translate('AGREEMENT.CHANGED.TEXT')
      : translate('AGREEMENT.VERSION', { version }),
  });
}

/** Whoever can't be shown the text goes on, and is asked at the next sign-in. */
async function askToAccept(type: AgreementType, version: string): Promise<void> {
  const dialog = await openAgreement(version, type, true).catch((error) => {
    logFailure('An agreement could not be shown', error);
  });
  if (!dialog) return;
  const answer = await dialog.closed;
  if (answer === 'refused') throw new AgreementRefused(`The user refused ${type} ${version}`);
  // Another address was opened meanwhile, and asks again.
  if (!answer) throw new Error('The question about an agreement was not answered');
  agreementService
    .setUserAgreement(version, type)
    .catch((error) => logFailure('An accepted agreement was not stored', error));
}

async function openToRead(
  type: AgreementType,
  findVersion: () => Promise<string>,
  hasLoader = true,
): Promise<void> {
  const loader = inject('globalLoaderService');
  if (hasLoader) loader.showLoader(translate('AGREEMENT.LOADING'));
  try {
    await openAgreement(await findVersion(), type, false);
  } catch (error) {
    logFailure('An agreement could not be shown', error);
    inject('tvxPopup').alert({
      title: translate('AGREEMENT.MISSING.TITLE'),
      subTitle: translate('AGREEMENT.MISSING.TEXT'),
    });
  } finally {
    if (hasLoader) loader.hideLoader();
  }
}

/** Of those who wait for the answer to a question. */
interface Waiting {
  resolve(): void;
  reject(reason: unknown): void;
}

export const agreementManagementService = {
  getCurrentAgreementVersions,
  getCurrentVersions,

  /** Asks whoever accepted an older version, and rejects when that person refuses. */
  async checkAgreement(): Promise<void> {
    if (inject('userService').getUser().getImpersonator()) return;
    const { accepted, current } = await agreementsOfUser.take().catch((error) => {
      logFailure('Nobody knows what was accepted', error);
      return { accepted: [], current: undefined };
    });
    if (!current) return;
    for (const type of ['PP', 'TC'] as const) {
      if (hasAccepted(type, accepted, current)) continue;
      await pause(PAUSE_BEFORE_ASKING, sessionLifetime.signal);
      await askToAccept(type, current[type].full);
    }
  },

  /** A page that comes with the application, to read it. */
  async showAgreementFromFile(address: string, options?: AgreementFileOptions): Promise<void> {
    const { showAgreementFromFile } = await fetchScript(() => import('./showAgreementFromFile'));
    return showAgreementFromFile(address, options);
  },

  /** To read it; with somebody who waits for the answer, to accept it. */
  showAgreement: (
    hasLoader: boolean,
    version: string,
    type: AgreementType,
    waiting?: Waiting,
  ): Promise<void> =>
    waiting
      ? askToAccept(type, version).then(waiting.resolve, waiting.reject)
      : openToRead(type, async () => version, hasLoader),

  /** The one in force in a country, to read it. */
  showAgreementOf: (type: AgreementType, country: { iso_code: string }): Promise<void> =>
    openToRead(type, async () => {
      const current = await getCurrentAgreementVersions(country);
      if (!current) throw new Error(`${country.iso_code} has no agreements`);
      return current[type].full;
    }),
};
