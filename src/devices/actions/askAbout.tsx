import type { Device } from '@/domain/devices/Device';
import type { TvxConfirmOptions } from '@/kit/layers/tvxPopupOptions';
import { MessageText } from '@/kit/messages/MessageText';
import { translateMarkup } from '@/kit/messages/markup';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';

/** A question about a device, which the text names. Resolves with true when the answer is yes. */
export async function askAbout(
  { enriched_name: name }: Pick<Device, 'enriched_name'>,
  text: TextKey,
  options: TvxConfirmOptions,
): Promise<boolean> {
  const answer = await inject('tvxPopup').confirm({
    type: 'positive',
    subTitle: (
      <MessageText text={translateMarkup(text, { name })} threshold={Number.POSITIVE_INFINITY} />
    ),
    ...options,
  });
  return answer === true;
}
