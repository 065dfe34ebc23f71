import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A service that a TCP sensor can watch. */
export interface TcpService {
  id: number;
  name: string;
  description: string;
  defaultPort: number;
}

interface TcpServiceRecord extends Omit<TcpService, 'defaultPort'> {
  default_port: number;
}

export const tcpServiceFromDto = ({
  default_port,
  description,
  id,
  name,
}: TcpServiceRecord): TcpService => ({ defaultPort: default_port, description, id, name });

const adapter = createEntityAdapter<TcpService>();

export const tcpServiceTable = createSlice({
  name: 'orm/TcpService',
  initialState: adapter.getInitialState(),
  reducers: {
    CREATE_TCP_SERVICES: (state, { payload }: PayloadAction<{ tcpServices: TcpServiceRecord[] }>) =>
      adapter.upsertMany(state, payload.tcpServices.map(tcpServiceFromDto)),
  },
});

export const tcpServiceActions = tcpServiceTable.actions;
