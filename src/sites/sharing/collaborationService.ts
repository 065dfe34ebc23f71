/*
 * Keeps in one shared object who else may work on a site, and sends the changes to the service. A
 * read fills `data` through keep; an invitation or removal is sent first, noted under the key of
 * that read, and then worked into `data` by keepOne without reading again. `data` holds one site
 * at a time, and changes for another site are sent but not kept. The licence that these requests
 * need is looked up for each of them by licenceOf.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { askForLatest, noteWrite } from '@/domain/core/acceptedWrites';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { type AccessRecord, accessRightHandler, guestHandler } from './accessHandlers';

declare module '@/platform/injector' {
  interface Services {
    collaborationService: ReturnType<typeof createCollaborationService>;
  }
}

/**
 * A function, so that each call gives fresh arrays and cleanData can't bring back lists that were
 * in use.
 */
const noData = () => ({
  /** The site that the lists were read for. */
  siteId: undefined as number | undefined,
  guestList: [] as AccessRecord[],
  manufacturerSupport: [] as AccessRecord[],
  proposedCount: 0,
  grantedCount: 0,
  error: false,
});

const isMaker = ({ user }: AccessRecord) => user.type === 'MANUFACTURER';

/** Who else may work on a site. Without an id, the open one is meant. */
export function createCollaborationService() {
  // Changed in place by Object.assign and never replaced, as callers hold on to this very object.
  const data = noData();
  const openId = () => inject('agentService').getCurrentAgentID() as number;

  // The one place where lists and counts are set, so that they agree. The counts leave out the
  // manufacturer: with one guest and one manufacturer record, both "GRANTED", grantedCount is 1.
  function keep(siteId: number, records: AccessRecord[]): void {
    const guestList = records.filter((record) => !isMaker(record));
    const count = (wanted: string) => guestList.filter(({ status }) => status === wanted).length;
    Object.assign(data, {
      siteId,
      guestList,
      manufacturerSupport: records.filter(isMaker),
      proposedCount: count('PROPOSED'),
      grantedCount: count('GRANTED'),
    });
  }

  /** What the service has accepted shows at once, before the list is read again. */
  function keepOne(siteId: number, record: AccessRecord): void {
    // A record of another site would mix two lists. Before the first read siteId is undefined, so
    // nothing is kept then either.
    if (data.siteId !== siteId) return;
    const others = [...data.guestList, ...data.manufacturerSupport].filter(
      ({ user }) => user.name !== record.user.name,
    );
    // The record replaces one of the same name and goes to the end; keep sorts it into its list by
    // user.type.
    keep(siteId, [...others, record]);
  }

  return {
    data,

    /** What was read stands in `data`, as whoever waits for it is told. */
    async getGuestList(siteId = openId(), lifetime = siteLifetime.signal): Promise<string> {
      try {
        const licence = await licenceOf(siteId);
        const records = await askForLatest(`guests of site ${siteId}`, () =>
          guestHandler.getGuests(licence, lifetime),
        );
        // Empty entries and records without a user name are dropped, since the rest of the code
        // reads user.name unchecked.
        keep(
          siteId,
          records.filter((record): record is AccessRecord => Boolean(record?.user?.name)),
        );
        return 'Please use collaborationService.data';
      } catch (error) {
        // The lists of the last good read stay; only the counts fall to zero. The error goes on to
        // the caller.
        Object.assign(data, { error: true, proposedCount: 0, grantedCount: 0 });
        throw error;
      }
    },

    async inviteGuest(name: string, siteId = openId()): Promise<void> {
      await guestHandler.inviteGuest(await licenceOf(siteId), { user_name: name });
      // Only after the service has agreed, and under the same key that getGuestList reads with; a
      // different key would not connect the two.
      noteWrite(`guests of site ${siteId}`);
      keepOne(siteId, { user: { name }, status: 'PROPOSED' });
    },

    /** The access ends by itself after so many seconds. */
    async inviteGuestWithDuration(
      name: string,
      status: string,
      duration: number,
      siteId = openId(),
    ): Promise<void> {
      const invitation = { user_name: name, status, duration };
      await guestHandler.inviteGuest(await licenceOf(siteId), invitation);
      noteWrite(`guests of site ${siteId}`);
      // Seconds become milliseconds: a duration of 3600 ends one hour from now.
      const expiration_time = new Date(now() + duration * 1000).toISOString();
      // The type is what makes keep put this record under manufacturerSupport instead of
      // guestList.
      keepOne(siteId, { user: { name, type: 'MANUFACTURER' }, status, expiration_time });
    },

    async removeGuest(name: string, siteId = openId()): Promise<void> {
      await goneAnyway(guestHandler.removeGuest(await licenceOf(siteId), name));
      noteWrite(`guests of site ${siteId}`);
      const known = [...data.guestList, ...data.manufacturerSupport].find(
        ({ user }) => user.name === name,
      );
      const update_time = new Date(now()).toISOString();
      // The record stays with its new status instead of vanishing; if it was "GRANTED",
      // grantedCount falls by one. A name that is not in the lists changes nothing here.
      if (known) keepOne(siteId, { ...known, status: 'REVOKED', update_time });
    },

    acceptInvitation: accessRightHandler.accept,
    rejectOrLeaveInvitation: accessRightHandler.rejectOrLeave,

    cleanData(): void {
      Object.assign(data, noData());
    },
  };
}

/** Stands only in the site's own record, which is read while the site opens. */
async function licenceOf(siteId: number): Promise<number | undefined> {
  const { getAgent, getAgentFromEngine } = inject('agentService');
  // The site at hand is asked first, and the request is made only if it has no licence id. The
  // result can still be undefined.
  return getAgent(siteId)?.licence?.id ?? (await getAgentFromEngine(siteId)).licence?.id;
}
