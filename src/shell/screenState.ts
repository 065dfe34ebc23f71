import type { StateDeclaration } from '@uirouter/core';
import type { ComponentType } from 'react';
import type { User } from '@/domain/people/User';
import type { IconName } from '@/kit/SvgIcon';
import type { Right } from '@/platform/right';
import type { TextKey } from '@/platform/texts';

declare module '@/platform/feature' {
  interface Feature {
    /** Screens with an address of their own. */
    states?: ScreenState[];
  }
}

/** How the frame presents a screen. */
export interface ViewOptions {
  title?: TextKey;
  icon?: IconName;
  /** Stands in place of the icon: one that is drawn in several layers. */
  iconMultilayer?: ComponentType;
  /** Without it the view has no header. */
  headerName?: TextKey;
  headerSubtitle?: TextKey;
  rightHeaderComponent?: ComponentType;
  /** What "Help" opens on this screen; without it the guide's first page. */
  userGuideLink?: string;
  fullScreen?: boolean;
  id?: string;
  /** Where portals of the screen land in the bar; "header" unless told otherwise. */
  portalTargetName?: string;
  scroll?: boolean;
}

/** Who may see a screen; the route guard reads it. */
export interface Access {
  /** Open to everybody, also without sign-in. */
  isPublic?: boolean;
  /** May be the first screen of a visit: a bookmark or a link leads straight to it. */
  isEntry?: boolean;
  /** One of the rights in `userRights`. */
  isAllowed?: (user: User) => Right;
}

export interface ScreenState extends ViewOptions {
  /** Dotted: 'app.agent.devices' stands below the open site. */
  name: string;
  url?: string;
  /** Parameters with their defaults; those that the address does not name live in memory only. */
  params?: Record<string, unknown>;
  /** The screen's own script, fetched when the state is entered. */
  component: () => Promise<ComponentType>;
  /** Stays around this screen and all that stand below it; shows them in its `UIView`. */
  frame?: () => Promise<ComponentType>;
  /** Stands in place of the header that the site's screens share. */
  hasOwnHeader?: boolean;
  /** Of a site's screen: the tab that it belongs to, by its state, where it doesn't stand below that. */
  siteTab?: string;
  /** Uses all the room that a menu of icons leaves. */
  shrinksMenu?: boolean;
  access?: Access;
  /** The state that opens in its place, for an address that others know. */
  redirectTo?: StateDeclaration['redirectTo'];
  /** The list that most people see first: it opens before the services of the features are there. */
  comesFirst?: boolean;
}
