/*
 * Answers questions about a site's collector from the fields of its service record. The fields are
 * only declared here; the constructor of `DescribedAgent` copies them in with `Object.assign`, and
 * later updates overwrite them in place, so the answers are worked out anew at each call. The
 * capability questions share one private check, which looks a named entry up in the feature limits
 * and turns its value into a boolean.
 */
import { Live } from '@/platform/live';
import type { AgentRecord, SiteFeature } from '@/requests/sites/agentRecord';
import { getPlatformIcon } from './getPlatformIcon';
import { isJustCreated, isOnline } from './siteStatus';

/** The machine that watches a site: what it runs on, whether it answers and what it can do. */
export abstract class Collector extends Live {
  /**
   * `declare` gives the type without creating a property here, so a field that the record leaves
   * out is absent instead of present as undefined.
   */
  declare id: number;
  declare status: AgentRecord['status'];
  declare creation_time?: AgentRecord['creation_time'];
  declare platform?: AgentRecord['platform'];
  declare is_tarvex_box?: AgentRecord['is_tarvex_box'];
  declare version?: AgentRecord['version'];
  declare capabilities?: AgentRecord['capabilities'];
  declare feature?: AgentRecord['feature'];
  declare licence?: AgentRecord['licence'];

  isOnline(): boolean {
    return isOnline(this.status);
  }
  isJustCreated(): boolean {
    return isJustCreated(this.creation_time);
  }
  isTarvexBox(): boolean {
    return Boolean(this.is_tarvex_box);
  }
  /** Looked after by the hardware partner's own support. */
  isNorbekSupport(): boolean {
    return this.licence?.type === 'NORBEK_SUPPORT';
  }
  getPlatformIcon(): string {
    return getPlatformIcon({ platform: this.platform, isTarvexBox: this.isTarvexBox() });
  }

  /**
   * The first entry of that name wins. Gives undefined without a feature, without a limit list or
   * without such an entry.
   */
  getFeature(name: string): SiteFeature | undefined {
    return this.feature?.limit?.find((feature) => feature.name === name);
  }

  hasSecurityCapability(): boolean {
    return this.#offers('security');
  }
  hasCloudIntegrationCapability(): boolean {
    return this.#offers('cloud_integration');
  }
  hasSmartThingsCapability(): boolean {
    return this.#offers('smartthings');
  }
  hasRingCapability(): boolean {
    return this.#offers('ring');
  }
  hasHoneywellCapability(): boolean {
    return this.#offers('honeywell');
  }
  hasOnvifCapability(): boolean {
    return this.#offers('onvif');
  }
  hasPeriodicRTDCapability(): boolean {
    return this.#offers('periodic_rtd');
  }
  hasAdvancedAlertingCapability(): boolean {
    return this.#offers('advanced_alerting');
  }
  hasVPNCapability(): boolean {
    return this.#offers('vpn');
  }
  hasRoutingPolicyCapability(): boolean {
    return this.#offers('vpn_routing_policy');
  }
  hasExperimentalCapability(): boolean {
    return this.#offers('experimental');
  }
  hasCustomerCapability(): boolean {
    return this.#offers('customer');
  }

  /**
   * An entry counts only with a truthy value: one named 'vpn' with value 0 gives false, just as a
   * missing one does.
   */
  #offers(feature: string): boolean {
    return Boolean(this.getFeature(feature)?.value);
  }
}
