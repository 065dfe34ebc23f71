import { entitiesService } from '../../core/entitiesService';
import type { Partner } from '../../people/partnerService';

/** What a device wears of its maker, each named by the maker's key in the partner table. */
export interface PartnerIdentifier {
  badge?: string;
  logo?: string;
  tile?: string;
  /** The maker signs its users in by itself. */
  externalAuthServices?: boolean;
}

const VENDORS_WITH_OWN_SIGN_IN = ['Honeywell', 'Ring', 'SmartThings'];

/** Where several partners fit, the later one in the table wins. */
export function identifyPartner(
  device: { vendor?: string | null },
  partners: Partner[],
): PartnerIdentifier {
  const identifier: PartnerIdentifier = {};
  for (const partner of partners) {
    const { key, badge, logo, tile, customDeviceHeaderImage: header } = partner;
    if (!isMadeBy(device, partner)) continue;
    if (badge) identifier.badge = key;
    if (logo) {
      identifier.logo =
        header && matches(device, header.filterRules, partner.useAndOperator) ? header.image : key;
      identifier.externalAuthServices = VENDORS_WITH_OWN_SIGN_IN.includes(device.vendor ?? '');
    }
    if (tile) identifier.tile = key;
  }
  return identifier;
}

const matches = (device: object, rules: Partner['filterRules'], allMustHold = false) =>
  entitiesService.entityMatchesRules(device, rules, allMustHold, true);

const isMadeBy = (device: object, partner: Partner): boolean =>
  matches(device, partner.filterRules, partner.useAndOperator) &&
  (!partner.secondRules ||
    matches(device, partner.secondRules, partner.secondRulesUseAndOperators));
