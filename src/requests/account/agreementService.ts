import { ownUser } from '@/api/actingUser';
import { httpClient } from '@/api/sessionClient';
import { SIGN_IN_TIMEOUT } from '@/api/transport';
import { tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';

/** The terms and conditions, or the privacy policy. */
export type AgreementType = 'TC' | 'PP';

export interface AcceptedAgreement {
  type: AgreementType;
  version: string | number;
  creation_time: string;
}

/** The versions that apply in each region. */
export type AgreementRegions = Record<string, { tc_version?: string; pp_version?: string }>;

// Whoever signs in waits for both.
const region = tvxResource('region', {
  base: () => inject('configService').getPivotUrl(),
  actions: { get: { timeout: SIGN_IN_TIMEOUT } },
});
const accepted = tvxResource('user/:user_id/accepted-conditions', {
  defaults: ownUser,
  actions: { query: { isList: true, timeout: SIGN_IN_TIMEOUT } },
});

const FOLDERS: Record<AgreementType, string> = { TC: 'terms-conditions', PP: 'privacy-policy' };

/** A version that is in force. */
export interface AgreementVersion {
  /** As the service names it, such as "3-2025". */
  full: string;
  number: number;
}

export type AgreementVersions = Record<AgreementType, AgreementVersion>;

const data: { versions: AgreementVersions | null } = { versions: null };

export const agreementService = {
  /** `versions` are those in force for the user, once somebody has asked. */
  data,
  setVersions(versions: AgreementVersions | null): void {
    data.versions = versions;
  },

  getUserRegion: () => region.get<{ regions: AgreementRegions }>(),
  getAcceptedAgreements: () => accepted.query<AcceptedAgreement[]>(),
  setUserAgreement: (version: string, type: AgreementType) => accepted.put({}, { version, type }),

  buildAgreementURL(version: string, type: AgreementType): string {
    const origin = inject('configService').getPivotUrlNoBase();
    return `${origin}/partials/static/${FOLDERS[type]}/${encodeURIComponent(version)}.html`;
  },

  async getAgreementHTML(version: string, type: AgreementType): Promise<{ html: string }> {
    const url = agreementService.buildAgreementURL(version, type);
    const page = await httpClient.get<string>(url, {
      timeout: 3000,
      answer: 'text',
      isAnonymous: true,
    });
    return { html: page.data };
  },
};
