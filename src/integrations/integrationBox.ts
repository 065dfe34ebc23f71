import './integrations.texts';
import type { ComponentType } from 'react';
import type { User } from '@/domain/people/User';
import type { TextKey } from '@/platform/texts';

declare module '@/platform/feature' {
  interface Parts {
    integrationBoxes?: IntegrationBox[];
    /** The tab with the account's scripts; one feature gives it. */
    scriptLibrary?: (() => Promise<ComponentType>)[];
  }
}

/** An outside service on the integrations page. */
export interface IntegrationBox {
  kind: IntegrationKind;
  /** In capitals, as the connected services have it: "ZENDESK", "ITGLUE". */
  serviceName: string;
  name: TextKey;
  /** Where those of its name are another service's, too. */
  initials?: string | undefined;
  /** Where a press leads; the box is there for whoever may go there. */
  state: string;
  /** Called by a press, in place of leading to another screen. */
  open?(): unknown;
  /** Marked as new until the day that the deployment names. */
  isRecent?: boolean;
  /** It is connected, but something is left to choose. */
  isUnfinished?(user: User): boolean;
}

/** The kinds of services in the order in which people see them. */
export const INTEGRATION_KINDS = {
  tickets: { title: 'INTEGRATIONS.TICKETS', hint: 'INTEGRATIONS.TICKETS_HINT' },
  documentation: { title: 'INTEGRATIONS.DOCUMENTATION', hint: 'INTEGRATIONS.DOCUMENTATION_HINT' },
  messages: { title: 'INTEGRATIONS.MESSAGES', hint: 'INTEGRATIONS.MESSAGES_HINT' },
  projects: { title: 'INTEGRATIONS.PROJECTS', hint: 'INTEGRATIONS.PROJECTS_HINT' },
} as const satisfies Record<string, { title: TextKey; hint: TextKey }>;

export type IntegrationKind = keyof typeof INTEGRATION_KINDS;
