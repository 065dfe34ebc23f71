/*
 * Reads and stores how the application looks for the acting user's company. Colours and the like
 * travel as a plain record through one resource, while the logo is decoded from a data address and
 * posted as binary to another.
 */
import { actingUser } from '@/api/actingUser';
import { SIGN_IN_TIMEOUT } from '@/api/transport';
import { tvxResource } from '@/api/tvxResource';
import { base64ToBytes } from '@/platform/tvxBase64';

/** What a company changed about the application's look. */
interface GuiCustomization {
  logo_url?: string;
  [name: string]: unknown;
}

const gui = tvxResource('user/:user_id/customization/gui', {
  defaults: actingUser,
  actions: {
    get: { timeout: SIGN_IN_TIMEOUT },
    put: { method: 'PUT', timeout: SIGN_IN_TIMEOUT },
  },
});
const logo = tvxResource('user/:user_id/customization/gui/company-logo', { defaults: actingUser });

export const userCustomizationHandler = {
  getGuiCustomization: () => gui.get<GuiCustomization>(),
  setGuiCustomization: (customization: GuiCustomization) => gui.put({}, customization),

  /** Takes the picture as a data address; the service gets its bytes. */
  setCompanyLogo(dataUrl: string) {
    // `data:image/png;base64,iVBORw==` yields the type `image/png` and the data `iVBORw==`. Text
    // of another form matches nothing, and both fall back to empty strings.
    const [, type = '', data = ''] = /^data:(.*);base64,(.*)$/.exec(dataUrl) ?? [];
    return logo.post<GuiCustomization>({}, new Blob([base64ToBytes(data)], { type }));
  },
};
