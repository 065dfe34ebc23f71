/*
 * Lists the tables that can be added to a dashboard as two groups of cards, built-in ones and
 * those from scripts, both made from one answer about supported sensors. One search text narrows
 * both groups. A click on a card starts the creation, explains that no device fits, or leads to
 * the library of scripts. The same component serves the full page and the compact list under a
 * button.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { translate as translateParts } from '@/components/components.texts';
import { findCards } from '@/components/findCards';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { SearchInputBox } from '@/components/SearchInputBox';
import { WidgetCards } from '@/components/WidgetCards';
import { selectCurrentUserFeatures } from '@/domain/people/userSelectors';
import { Button } from '@/kit/Button';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { supportedSensors } from '@/requests/dashboards/supportedSensors';
import { startCreation } from '../create/startCreation';
import { translate } from './catalogue.texts';
import { builtInCards, type CatalogueCard, scriptCards } from './catalogueCards';
import './WidgetCatalogue.css';

interface WidgetCatalogueProps {
  dashboardId: number;
  /** In one column, for the list under a button. */
  layout?: 'full' | 'compact';
}

/**
 * The common beginning of several text keys; the endings are added where they are used.
 */
const NONE = 'MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS';

/** What can be added to a dashboard. */
export function WidgetCatalogue({ dashboardId, layout = 'full' }: WidgetCatalogueProps) {
  const isFull = layout === 'full';
  const manager = usePopupManager();
  const features = useSelector(selectCurrentUserFeatures);
  // Only a plain true counts; while the feature is missing or undefined, scripts are neither asked
  // for nor shown.
  const hasScripts = features.customDriverMonitoringDashboard === true;
  const { answer, isLoading, hasFailed, askAgain } = useAnswer(
    supportedSensors({ canSeeNetworkTroubleshooting: true, canSeeCustomDrivers: hasScripts }),
  );
  const [text, setText] = useState('');
  // True only before there is any answer. A later reading leaves the cards in place.
  const isFirst = isLoading && !answer;
  // What stands here always would look like all there is.
  const isUnknown = hasFailed && !answer;
  // After a failure without an answer the built-in cards are still made, from an empty list; the
  // alert at the end then says that something was not loaded.
  const builtIn = isFirst ? [] : builtInCards(answer ?? []);
  const scripts = hasScripts && !isFirst ? scriptCards(answer ?? []) : [];
  // Decides whether cards without a kind are shown, since a click on them goes to this state.
  const library = inject('canOpen')('app.external_integrations');

  // The order matters: an unused card may have a kind too, and must give the explanation instead
  // of starting a creation. What has no kind leads to the tab of scripts.
  function open({ kind, isUnused }: CatalogueCard) {
    if (isUnused) {
      void tvxPopup.alert({
        type: 'positive',
        title: translate('DEVICE.INTERFACES.INTERFACE_DETAIL.NO_NEW_LINK_PROVIDED_POPUP.TITLE'),
        subTitle: translate(`${NONE}.NO_DEVICE_POPUP_TEXT`),
      });
    } else if (kind) startCreation(manager, dashboardId, kind);
    else {
      void inject('router').stateService.go('app.external_integrations', {
        tab: 'scripted_integrations',
      });
    }
  }
  // Searches first, then leaves out cards that lead nowhere for this user. The fields kind,
  // isUnused and columnsDescription are taken off, so that WidgetCards gets only what remains and
  // a click handler.
  const shown = (cards: readonly CatalogueCard[]) =>
    findCards(cards, text)
      .filter(({ kind }) => kind || library)
      .map(({ kind, isUnused, columnsDescription: _, ...card }) => ({
        ...card,
        // Puts kind and isUnused back, because open decides by them.
        onClick: () => open({ ...card, kind, isUnused }),
      }));
  // Worked out once per drawing, for the cards and for the check at the end, which reports no
  // results only when both lists are empty and the answer is neither awaited nor unknown.
  const lists = [shown(builtIn), shown(scripts)] as const;

  return (
    <div className={`tvx-catalogue tvx-catalogue--${layout}`}>
      {isFull && builtIn.length > 1 && (
        <SearchInputBox
          searchText={text}
          onSearch={setText}
          placeholder={translateParts('WIDGET_CARDS.SEARCH_PLACEHOLDER')}
        />
      )}
      <WidgetCards
        layout={layout}
        widgetsList={lists[0]}
        loading={isFirst}
        searchText={text}
        {...(isFull
          ? { title: translate(`${NONE}.TITLE`), subTitle: translate(`${NONE}.SUB_TITLE`) }
          : { title: translate('MONITORING_DASHBOARDS.BUILT_IN_METRICS'), onSearch: setText })}
      />
      <WidgetCards
        layout={layout}
        widgetsList={lists[1]}
        {...(isFull
          ? {
              title: translate(`${NONE}.CUSTOM_DRIVER_TITLE`),
              subTitle: translate(`${NONE}.AUTOMATION_AND_SCRIPTS_SUBTITLE`),
            }
          : { title: translate('CUSTOM_DRIVERS.SECTION_TITLE') })}
      />
      {isUnknown && (
        <Placeholder role="alert" iconName="alert" title={translate(`${NONE}.NOT_LOADED`)}>
          <Button onClick={askAgain}>{translateParts('TRY_AGAIN')}</Button>
        </Placeholder>
      )}
      <NoResultPlaceholder
        show={!isFirst && !isUnknown && lists.every((cards) => cards.length === 0)}
        searchText={text}
        iconSize={isFull ? 'large' : 3}
      />
    </div>
  );
}
