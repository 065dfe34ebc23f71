/*
 * Lets a person choose which parts of an imported file the selected devices take over. The offers
 * come in two lists but share one list of ticks, from which the chosen offers are worked out anew
 * in each render. Pressing the button asks for a confirmation, hands the chosen offers to onApply
 * and closes the popup after success.
 */
import '@/components/components.texts';
import '../bulk/bulk.texts';
import { useState } from 'react';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import { inject } from '@/platform/injector';
import { translate } from './configurationFile.texts';
import { OfferList } from './OfferList';
import { isPossible, isProposed, type Offer } from './offer';

interface ImportPopupProps extends OpenedProps {
  /**
   * Just shown as the origin of the offers; the file itself has been read before.
   */
  fileName: string;
  /** How many devices are changed. */
  count: number;
  properties: readonly Offer[];
  settings: readonly Offer[];
  /** What is to be known before. */
  notes: readonly string[];
  /**
   * Receives the offers that are both ticked and possible, and is called once the person has
   * confirmed.
   */
  onApply: (offers: readonly Offer[]) => Promise<unknown>;
}

/** Asks what of a file the selected devices shall take over. */
export function ImportPopup({
  fileName,
  count,
  properties,
  settings,
  notes,
  onApply,
  show,
  onCloseClick,
}: ImportPopupProps) {
  // Since both lists share the ticks, an id must not occur twice across them, or one tick would
  // choose two offers.
  const all = [...properties, ...settings];
  // The function runs for the first render alone, so offers that change later don't overwrite what
  // the person has ticked.
  const [ticked, setTicked] = useState(() => all.filter(isProposed).map(({ id }) => id));
  // Filtering the offers instead of the ticks keeps their order on the screen, whatever order they
  // were ticked in, and drops an impossible offer even if its id is ticked.
  const chosen = all.filter((offer) => isPossible(offer) && ticked.includes(offer.id));
  const { run, isBusy } = useWrite(() => onApply(chosen), { failed: 'EDIT_COLUMN.NOT_CHANGED' });
  const tick = (id: string, isTicked: boolean) =>
    setTicked(isTicked ? [...ticked, id] : ticked.filter((one) => one !== id));

  // Without a choice, a confirmation or a successful write the popup stays open with its ticks, so
  // that the person can correct the choice or try again.
  async function apply() {
    if (chosen.length === 0) await tellNothingChosen();
    else if ((await isSure(count, chosen)) && (await run())) onCloseClick();
  }

  return (
    <Popup.Confirm
      show={show}
      onCloseClick={() => onCloseClick()}
      blockDropdownClick
      className="tvx-import-popup"
      variant="positive"
      icon="import-config"
      title={translate('MANAGE.IMPORT_CONFIGURATION.CHOOSE')}
      subTitle={translate('MANAGE.IMPORT_CONFIGURATION.FROM', { fileName })}
      primaryButton={
        <Button loading={isBusy} onClick={() => void apply()}>
          {translate('MANAGE.IMPORT_CONFIGURATION.APPLY', { count })}
        </Button>
      }
    >
      {notes.map((note) => (
        <p key={note}>{note}</p>
      ))}
      <OfferList
        title={translate('EDIT_COLUMN.PROPERTIES')}
        offers={properties}
        ticked={ticked}
        onTick={tick}
      />
      <OfferList
        title={translate('EDIT_COLUMN.SETTINGS')}
        offers={settings}
        ticked={ticked}
        onTick={tick}
      />
    </Popup.Confirm>
  );
}

const tellNothingChosen = () =>
  inject('tvxPopup').alert({
    popupId: 'tvx-select-property-setting-popup',
    forceOpening: true,
    type: 'positive',
    title: translate('MANAGE.IMPORT_CONFIGURATION.NO_PROPERTY_SETTING_SELECTED.TITLE'),
    subTitle: translate('MANAGE.IMPORT_CONFIGURATION.NO_PROPERTY_SETTING_SELECTED.SUBTITLE'),
  });

/**
 * Names what is about to be overwritten: two offers labelled Room and Model appear as "Room,
 * Model", together with the number of devices.
 */
const isSure = (count: number, chosen: readonly Offer[]) =>
  inject('tvxPopup').confirm({
    popupId: 'tvx-confirm-import-popup',
    forceOpening: true,
    iconClass: 'notice2',
    title: translate('MANAGE.IMPORT_CONFIGURATION.CONFIRM_POPUP.TITLE', { count }),
    subTitle: translate('MANAGE.IMPORT_CONFIGURATION.CONFIRM_POPUP.SUBTITLE', {
      count,
      names: chosen.map(({ label }) => label).join(', '),
    }),
    okText: translate('MANAGE.IMPORT_CONFIGURATION.CONFIRM_POPUP.OK_BUTTON'),
    userGuideLink: translate('USER_GUIDE_URL'),
  });
