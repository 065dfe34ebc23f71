/**
 * How a connection between a site and a cloud controller is. "DISABLED" may come back when it is tried
 * again; "INCOMPLETE" was begun, but nothing was chosen yet.
 */
export type ConnectionStatus = 'ACTIVE' | 'UNAUTHENTICATED' | 'DISABLED' | 'INCOMPLETE';

export const failingStatuses: readonly ConnectionStatus[] = ['UNAUTHENTICATED', 'DISABLED'];

export interface MerakiNetwork {
  id: string;
  name: string;
  description?: string;
}

export interface MerakiOrganization {
  id: string | number;
  name: string;
}

/** A site has one at most. */
export interface MerakiConnection {
  id: number;
  status: ConnectionStatus;
  configuration_data?: { organization?: MerakiOrganization & { networks?: MerakiNetwork[] } };
}

export interface ControllerSite {
  /** Tells it apart; people know it by its description. */
  name: string;
  description?: string;
}

/** One for each controller. */
export interface UnifiConnection {
  id: number;
  status: ConnectionStatus;
  /** The site's device that is the controller. */
  device_id?: number;
  configuration_data?: { controller?: { hostname: string }; sites?: ControllerSite[] };
}

/** The connections of a site, by the name that the service knows the other side by. */
export interface Connections {
  'cisco-meraki': MerakiConnection;
  unifi: UnifiConnection;
}
export type ServiceName = keyof Connections;
