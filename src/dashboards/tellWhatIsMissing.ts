import type { TellRefusal } from '@/api/write';
import { translate } from '@/kit/kit.texts';
import { tvxPopup } from '@/kit/layers/tvxPopup';

/** Tells what a table lacks because it was refused, and leads to where people add it. */
export const tellWhatIsMissing =
  (okText: string, lead: () => void): TellRefusal =>
  async (title, subTitle) => {
    const cancelText = translate('CLOSE');
    const isWanted = await tvxPopup.confirm({
      type: 'negative',
      iconClass: 'notice2',
      title,
      subTitle,
      okText,
      cancelText,
    });
    if (isWanted) lead();
  };
