import { inject } from '@/platform/injector';

/** Asks the pivot where the user's cell is; all further requests go there. */
export async function findCell(username: string): Promise<void> {
  const config = inject('configService');
  const { cellApiEndpoint, wssApiEndpoint } = await inject('authService').loginPivot(username);
  config.setCellUrl(cellApiEndpoint);
  config.setWssCellUrl(wssApiEndpoint);
}
