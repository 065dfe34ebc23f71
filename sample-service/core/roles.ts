import { Refusal } from './refusal';

const TEAM = ['MINION'];
const OVERSEERS = ['DIRECTOR', 'MANAGER', 'AREA_MEMBER'];
const CUSTOMERS = ['CUSTOMER'];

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
  [/^\/event-profile(\/\d+(\/channel\/\d+)?)?$/, [...TEAM, ...OVERSEERS, ...CUSTOMERS]],
  [/^\/(event-profile|communication-channel|alert)\b/, OVERSEERS],
  [/^\/agent\/\d+\/(device\/\d+\/)?alert(-profile)?\b/, OVERSEERS],
];

const closedToRole = () => new Refusal(403, 'FORBIDDEN', 'Your role does not allow this');

/** Reading is open to all who reach the resource. */
export function refuseByRole(method: string, path: string, role: string): void {
  if (method === 'GET' || method === 'HEAD') return;
  if (CLOSED.some(([closed, to]) => closed.test(path) && to.includes(role))) {
    throw closedToRole();
  }
}

/** Members of a team and their managers: others decide who works on a site. */
export function refuseSupervised(role: string): void {
  if ([...TEAM, 'DIRECTOR', 'MANAGER'].includes(role)) throw closedToRole();
}
