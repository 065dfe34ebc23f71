import type { AgentRecord } from '@/api/agentRecord';
import { Live } from '@/platform/live';

/** A site, as the screens of one site use it. */
export class Agent extends Live {
  declare id: number;
  declare display_name: string;
  declare status: AgentRecord['status'];
  declare health_status: string;
  declare organization: AgentRecord['organization'];

  constructor(record: AgentRecord) {
    super();
    Object.assign(this, record);
  }

  isOnline(): boolean {
    return this.status.value.toUpperCase() === 'ONLINE';
  }
}
