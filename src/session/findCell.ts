import { inject } from '@/platform/injector';

/** Asks the pivot where the user's cell is; all further requests go there. Settles with the user's id. */
export async function findCell(username: string): Promise<number> {
  const config = inject('configService');
  const { cellApiEndpoint, wssApiEndpoint, location } =
    await inject('authService').loginPivot(username);
  config.setCellUrl(cellApiEndpoint);
  config.setWssCellUrl(wssApiEndpoint);
  return Number(location.split('/').at(-1));
}
