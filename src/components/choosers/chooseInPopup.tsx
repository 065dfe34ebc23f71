import { translate } from '@/kit/kit.texts';
import type { TvxPopupOptions } from '@/kit/layers/tvxPopupOptions';
import { OptionList } from '@/kit/select/OptionList';
import type { SelectGroup } from '@/kit/select/option';
import { inject } from '@/platform/injector';

interface ChoiceOptions extends Pick<TvxPopupOptions, 'title' | 'subTitle' | 'cssClass'> {
  title: string;
  groups: SelectGroup[];
  value?: string | undefined;
  filterPlaceholder?: string | undefined;
  searchHint?: string | undefined;
}

/** Up to so many choices the popup is only as high as its list. */
const FEW = 10;

/** A list over the whole screen, also over an open form. Settles with the value of the chosen option, if any. */
export async function chooseInPopup({
  groups,
  value,
  filterPlaceholder,
  searchHint,
  ...options
}: ChoiceOptions): Promise<string | undefined> {
  let chosen: string | undefined;
  const count = groups.reduce((sum, { items }) => sum + items.length, 0);
  await inject('tvxPopup').custom({
    ...options,
    forceOpening: true,
    computeContentHeight: count > FEW,
    contentTemplate: ({ closeCurrentPopup }) => (
      <OptionList
        aria-label={options.title}
        groups={groups}
        value={value}
        filterPlaceholder={filterPlaceholder}
        searchHint={searchHint}
        onChange={(choice) => {
          chosen = choice;
          closeCurrentPopup();
        }}
      />
    ),
    buttons: [{ text: translate('CANCEL'), isCancelButton: true, onTap() {} }],
  });
  return chosen;
}
