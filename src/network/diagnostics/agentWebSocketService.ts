import { now } from '@/platform/dates';
import { liveChanged } from '@/platform/live';
import { rootScope } from '@/platform/rootScope';

declare module '@/platform/injector' {
  interface Services {
    agentWebSocketService: ReturnType<typeof createAgentWebSocketService>;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The collector was asked to ping. */
    PingSessionStart: [];
    PingSessionCompleted: [];
  }
}

/** So many pings one session has. */
export const PINGS = 60;

/** What the collector says about one ping. */
export interface PingReply {
  sequence?: number;
  /** Milliseconds; nothing when no answer came. */
  rtd?: number | null;
}

/** One session of pings at a time, from a site's collector to a device. */
export function createAgentWebSocketService() {
  let socket: WebSocket | undefined;
  return {
    /** Settles only when the line breaks before all replies are there. */
    connectToTheAgent(
      url: string,
      destination: string,
      onReply: (reply: PingReply) => void,
    ): Promise<never> {
      let replies = 0;
      const line = new WebSocket(url);
      socket = line;
      line.onopen = () => {
        const request = {
          command: 'LIVE_PING',
          interval_ms: 500,
          timeout_ms: 600,
          count: PINGS,
          session_id: now(),
          destination,
        };
        line.send(JSON.stringify(request));
        rootScope.$broadcast('PingSessionStart');
      };
      line.onmessage = ({ data }) => {
        replies++;
        if (replies < PINGS) {
          onReply(JSON.parse(String(data)));
          liveChanged();
          return;
        }
        // The last reply ends the session.
        socket = undefined;
        rootScope.$broadcast('PingSessionCompleted');
        line.close();
      };
      return new Promise((_, reject) => {
        const fail = (event: Event) => {
          if (socket !== line) return;
          socket = undefined;
          reject(event);
        };
        line.onerror = (event) => {
          console.error(`WebSocket ERROR: ${JSON.stringify(event, undefined, 4)}`);
          fail(event);
        };
        // A site that goes offline ends it without an error.
        line.onclose = (event) => {
          console.info(`WebSocket CLOSE: ${JSON.stringify(event, undefined, 4)}`);
          fail(event);
        };
      });
    },
    close(): void {
      const line = socket;
      socket = undefined;
      line?.close();
    },
  };
}
