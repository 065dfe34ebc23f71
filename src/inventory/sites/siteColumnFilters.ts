/*
 * Describes the choices that three column filters offer: modes to pick one from, and groups of
 * options that open depending on the mode. The words and group ids come from the rules, because
 * the rules read the selections that these filters produce. Options for integrations and keepers
 * are looked up by hooks inside the callbacks, so those callbacks have to run during rendering.
 */
import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../columns.texts';
import { choicesFilter } from '../filters/choicesFilter';
import { ALL_ROWS } from '../filters/filterChoices';
import {
  softwareIntegrations,
  softwareIntegrationsNames,
  softwareIntegrationsTypes,
} from '../integrations/softwareIntegrations';
import { CONTENT, wordOf } from '../rules/chosenRule';
import { ISSUE_KINDS, SECURITY_ISSUE_KINDS, WITH_ISSUES } from './securityIssuesRule';
import { NO_INTEGRATIONS, NO_KEEPER } from './siteRules';

export const securityIssuesFilter = {
  ...choicesFilter(() => ({
    modes: [
      ALL_ROWS,
      {
        value: WITH_ISSUES,
        label: translate('INVENTORY_DASHBOARD.SITES.SECURITY_ISSUES_CELL.FILTER.WITH_ISSUES'),
      },
    ],
    groups: [
      {
        id: ISSUE_KINDS,
        title: translate('INVENTORY_DASHBOARD.SITES.SECURITY_ISSUES_CELL.FILTER.SECURITY_ISSUES'),
        options: SECURITY_ISSUE_KINDS.map(({ id, text }) => ({
          name: id,
          label: text,
          value: true,
        })),
        // The kinds can be ticked in this mode alone, the one in which toRule reads them.
        isOpen: (mode) => mode === WITH_ISSUES,
      },
    ],
    hasSearch: false,
    isLoaded: true,
  })),
  // Kinds may stay ticked while all sites show, so the mode alone decides whether the filter is
  // on. Object turns a missing value into an empty object before wordOf reads it.
  isOn: (value: unknown) => wordOf(Object(value)) === WITH_ISSUES,
};

/**
 * Each kind of integration becomes a group whose id is the kind, the shape that integrationsRule
 * flattens again. Until the catalogue arrives the groups are empty and isLoaded is false.
 */
export const softwareIntegrationsFilter = choicesFilter(() => {
  const { answer: catalogue } = useAnswer(softwareIntegrations());
  return {
    modes: [
      ALL_ROWS,
      {
        value: NO_INTEGRATIONS,
        label: translate('COLUMN_DEFINITIONS.AGENT.SOFTWARE_INTEGRATIONS.NO_INTEGRATIONS'),
      },
    ],
    groups: Object.entries(softwareIntegrationsTypes).map(([kind, title]) => ({
      id: kind,
      title,
      options: (catalogue ?? [])
        .filter(({ type }) => type === kind)
        .map(({ name }) => ({ name, label: softwareIntegrationsNames[name] ?? name, value: true })),
      // Open in every mode but the one for no integrations, where ticking some would contradict
      // the choice.
      isOpen: (mode) => mode !== NO_INTEGRATIONS,
    })),
    isLoaded: catalogue !== undefined,
  };
});

/**
 * An option's value is the keeper's name itself, not true as for integrations, which matches the
 * selection that keeperRule builds from a saved rule.
 */
export const keeperFilter = choicesFilter(() => ({
  modes: [
    ALL_ROWS,
    { value: NO_KEEPER, label: translate('COLUMN_DEFINITIONS.AGENT.KEEPER_NAME.NOT_SET') },
  ],
  groups: [
    {
      id: CONTENT,
      title: translate('INVENTORY_DASHBOARD.FILTER.KEEPERS'),
      options: useLive(() =>
        inject('userService')
          .getUser()
          .getRoleCandidates('keeper')
          .map(({ name }) => ({ name, label: name, value: name })),
      ),
      isOpen: (mode) => mode !== NO_KEEPER,
    },
  ],
  isLoaded: true,
}));
