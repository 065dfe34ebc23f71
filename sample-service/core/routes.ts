import type { Hono } from 'hono';
import type { Account } from '../accounts/accounts.records';
import type { Device } from '../devices/devices.records';
import type { Site } from '../sites/sites.records';
import type { World } from './records';

export interface OnUser {
  Variables: {
    /** Who signed in. */
    me: Account;
    /** Whose resources the path names: `me`, or the partner that `me` acts for. */
    user: Account;
  };
}

export interface OnSite {
  Variables: OnUser['Variables'] & { site: Site };
}

export interface OnDevice {
  Variables: OnSite['Variables'] & { device: Device };
}

/** Routes of one API. A path begins where its group ends; the rights are checked before. */
export interface ApiRoutes {
  /** `<api>/v1/user/<id>` */
  user: Hono<OnUser>;
  /** `<api>/v1/user/<id>/agent/<id>` */
  site: Hono<OnSite>;
  /** `<api>/v1/user/<id>/agent/<id>/device/<id>` */
  device: Hono<OnDevice>;
}

/** What a `*.routes.ts` file exports as `addRoutes`. The groups are those of the user API. */
export type AddRoutes = (
  routes: ApiRoutes & {
    world: World;
    /** Whole paths, open to everybody. */
    everyone: Hono;
    /** The same groups for a sibling, such as `hub-api`. */
    on(api: string): ApiRoutes;
  },
) => void;
