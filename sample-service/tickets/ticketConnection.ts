import type { Channel } from '../alerting/channels.records';
import { Refusal, refuseOtherFields } from '../core/refusal';
import { TICKET_SYSTEMS, type TicketSystem } from './offeredTicketSystems';

type Connection = Record<string, unknown>;

/** What the ticket system itself has said: its words, or only its status. */
class OutsideRefusal extends Refusal {
  constructor(private readonly error: unknown) {
    super(400, 'ticketing-system-error');
  }

  override toResponse(): Response {
    const { code, error } = this;
    return Response.json({ error: { code, description: { error } } }, { status: this.status });
  }
}

/** What each of these does in a secret, on any system: for trying things by hand, and for tests. */
const REFUSALS: Record<string, unknown> = {
  wrong: 401,
  unfit: 400,
  lost: 599,
  late: 'The licence has ended on <b>1 May</b>',
};

export function systemOf(id: string): TicketSystem {
  const system = Object.hasOwn(TICKET_SYSTEMS, id) ? TICKET_SYSTEMS[id] : undefined;
  if (!system) throw new Refusal(404, 'NOT_FOUND', `There is no ticket system ${id}`);
  return system;
}

/**
 * The connection as it is kept once the ticket system has let it in. All of the former one goes but its
 * secrets, which nobody is given back.
 */
export function connect(
  channel: Pick<Channel, 'endpoint' | 'connection'>,
  /** Nothing for a new one, which comes with all of them, also those that may be empty. */
  formerSecrets?: Connection,
): { connection: Connection; secrets: Connection } {
  const system = systemOf(channel.endpoint);
  const sent: Connection = channel.connection ?? {};
  refuseOtherFields(sent, [...system.credentials, ...system.secrets, ...(system.others ?? [])]);
  const absent = system.secrets.find((name) => !formerSecrets && !(name in sent));
  if (absent) throw new Refusal(400, 'MISSING_FIELD', `${channel.endpoint} needs ${absent}`);
  const connection: Connection = {};
  const secrets = { ...formerSecrets };
  for (const [name, value] of Object.entries(sent)) {
    (system.secrets.includes(name) ? secrets : connection)[name] = value;
  }
  refuseCredentials(channel.endpoint, system, { ...connection, ...secrets });
  const isComplete = (system.needed ?? []).every((name) => connection[name] !== undefined);
  return { connection: { ...connection, status: isComplete ? 'ACTIVE' : 'INCOMPLETE' }, secrets };
}

function refuseCredentials(id: string, system: TicketSystem, given: Connection): void {
  const missing = system.credentials.find((name) => !given[name]);
  if (missing) throw new Refusal(400, 'MISSING_FIELD', `${id} needs ${missing}`);
  const secret = system.secrets.map((name) => String(given[name])).find((one) => one in REFUSALS);
  if (!secret) return;
  const said = REFUSALS[secret];
  // One system is answered for in another way than the rest.
  if (typeof said === 'number' && id === 'zendesk') throw new OutsideRefusal(said);
  const isStatus = typeof said === 'number';
  throw new OutsideRefusal(isStatus ? { code: said } : { code: 400, description: said });
}
