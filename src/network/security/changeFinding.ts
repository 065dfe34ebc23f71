/*
 * Marks a finding as safe, takes that back or deletes it. The three share one course: ask in a
 * popup, show a loader, send the change, then tell of success or take the loader away. They differ
 * in a small description that holds their texts, their icon and the call to the security service.
 */
import './security.texts';
import { write } from '@/api/write';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import type { IssueType, SecurityIssue } from '@/requests/sites/securityRecords';
import { translate } from './findingActions.texts';
import { scansOfSite } from './securityQuestions';

/**
 * Checked against the issue types without losing the literal values, so a new type needs an entry
 * here and the text prefixes below stay exact.
 */
const groups = {
  TCP_OPEN_PORT: 'SECURITY.OPEN_PORT_SCANNER',
  DEFAULT_PASSWORD: 'SECURITY.DEFAULT_PASSWORDS',
  UPNP_IGD_FORWARD: 'SECURITY.UPNP_FORWARDS',
  UPNP_IGD_SERVICE: 'SECURITY.UPNP_FORWARDS',
} as const satisfies Record<IssueType, string>;

interface Change {
  /**
   * Just the prefix is checked. The full key is put together later and cast, so the compiler does
   * not notice a misspelt ending.
   */
  texts: `${(typeof groups)[IssueType]}.${string}`;
  /**
   * Names the loader text and, with "_SUCCESS" added, the text at the end: REMOVE_LOADER leads to
   * REMOVE_LOADER_SUCCESS.
   */
  loader: 'LOADER' | 'REMOVE_LOADER';
  icon: IconName;
  isPositive?: boolean;
  failed: TextKey;
  send: (issue: SecurityIssue) => Promise<void>;
}

export const markAsSafe = (issue: SecurityIssue) =>
  change(issue, {
    texts: `${groups[issue.type]}.MARK_AS_SAFE_MODAL`,
    loader: 'LOADER',
    icon: 'tick',
    isPositive: true,
    failed: 'SECURITY.NOT_MARKED',
    send: (one) => inject('securityService').setIssueAsSafe(one.type, one),
  });

export const unmark = (issue: SecurityIssue) =>
  change(issue, {
    texts: `${groups[issue.type]}.MARK_AS_UNSAFE_MODAL`,
    loader: 'LOADER',
    icon: 'delete',
    failed: 'SECURITY.NOT_UNMARKED',
    send: (one) => inject('securityService').unsetIssueAsSafe(one.type, one),
  });

/**
 * Ports have a popup text of their own for deleting, while the other types share the name
 * REMOVE_ISSUE_MODAL within their groups.
 */
export const deleteFinding = (issue: SecurityIssue) =>
  change(issue, {
    texts: `${groups[issue.type]}.${issue.type === 'TCP_OPEN_PORT' ? 'REMOVE_PORT_MODAL' : 'REMOVE_ISSUE_MODAL'}`,
    loader: 'REMOVE_LOADER',
    icon: 'delete',
    failed: 'SECURITY.NOT_DELETED',
    send: (one) => inject('securityService').deleteIssue(one.type, one),
  });

/** Asks first, and tells how it ended. */
async function change(issue: SecurityIssue, action: Change): Promise<void> {
  const { texts, loader, icon, isPositive = false, failed, send } = action;
  // Each text gets the same values, with the key under two names, so one function serves ports and
  // user names alike.
  const text = (name: string) =>
    translate(`${texts}.${name}` as TextKey, {
      port_number: issue.key,
      username: issue.key,
      device_name: nameOfDevice(issue),
    });
  const isSure = await inject('tvxPopup').confirm({
    type: isPositive ? 'positive' : 'negative',
    iconClass: icon,
    title: text('TITLE'),
    subTitle: text('DESCRIPTION'),
    okText: text('OK_BUTTON'),
    okType: isPositive ? 'tvx-positive' : 'tvx-destructive',
  });
  // Nothing has been sent or shown up to here, so a no leaves everything as it was.
  if (!isSure) return;
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader(text(loader), false);
  // The call is passed as a function so that write starts it and turns its outcome into a yes or
  // no. The scans of the site are named as what has to be renewed.
  const isAccepted = await write(() => send(issue), { failed, renews: [scansOfSite] });
  if (isAccepted) showSuccess(text(`${loader}_SUCCESS`));
  else hideLoader();
}

/**
 * Gives undefined when the device is not found, for instance for a port without a device.
 */
const nameOfDevice = ({ device_id }: SecurityIssue): string | undefined =>
  inject('deviceService').getDevice(device_id ?? 0)?.enriched_name;
