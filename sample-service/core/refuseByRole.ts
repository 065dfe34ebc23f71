import { Refusal } from './refusal';

const TEAM = ['MINION'];
const OVERSEERS = ['DIRECTOR', 'MANAGER', 'AREA_MEMBER'];
const CUSTOMERS = ['CUSTOMER'];

/** Members of a team and their managers: others decide who works on a site. */
export const SUPERVISED = [...TEAM, 'DIRECTOR', 'MANAGER'];
/** Others make the shared alerts of the company. */
export const ALERTED_BY_OTHERS = [...TEAM, ...OVERSEERS, ...CUSTOMERS];

/** What certain roles only read, or never see. A path goes on after the user. */
const CLOSED: [path: RegExp, to: string[]][] = [
  // The account as a whole.
  [/^\/deletion-request$/, [...TEAM, 'DEPUTY']],
  [/^\/organization\b/, [...TEAM, ...OVERSEERS]],
  [/^\/custom-filter\b/, [...TEAM, ...OVERSEERS]],
  [/^\/dashboard\b/, [...TEAM, ...OVERSEERS, ...CUSTOMERS]],
  // Scripts and outside services.
  [/^\/custom-driver\b/, TEAM],
  [/^\/documentation-system\b/, OVERSEERS],
  // Whoever sets up a site also chooses its board.
  [/^\/ticketing-system\b(?!.*\/board\b)/, OVERSEERS],
  // Who is told of what. Members of a team choose among the shared alerts that others make.
  [/^\/event-profile(\/\d+\/channel\/\d+)?$/, ALERTED_BY_OTHERS],
  [/^\/(event-profile|communication-channel|alert)\b/, OVERSEERS],
  [/^\/agent\/\d+\/(device\/\d+\/)?alert(-profile)?\b/, OVERSEERS],
];

/** Reading is open to all who reach the resource. */
export function refuseByRole(method: string, path: string, role: string): void {
  if (method === 'GET' || method === 'HEAD') return;
  for (const [closed, to] of CLOSED) if (closed.test(path)) refuseRoles(to, role);
}

/** For what is closed in some cases only, which the path does not tell. */
export function refuseRoles(closedTo: readonly string[], role: string): void {
  if (closedTo.includes(role)) {
    throw new Refusal(403, 'FORBIDDEN', 'Your role does not allow this');
  }
}
