/** One of the two forms that an editor has, by the version of SNMP. */
interface VersionForm {
  isValid: boolean;
  /** From then on it shows what is wrong. */
  isSubmitted: boolean;
}

interface SnmpFormScope {
  popupData: {
    version: number;
    readCommunity?: string;
    writeCommunity?: string;
    user?: string;
    /** Protocols by their numbers; 0 is none. */
    authentication?: number;
    password?: string;
    encryptionType?: number;
    encryptionKey?: string;
  };
  snmpForm12: VersionForm;
  snmpForm3: VersionForm;
}

/** For editors that features deployed apart bring along. */
export function isValidSnmpForm({ popupData, snmpForm12, snmpForm3 }: SnmpFormScope): boolean {
  const { version, authentication = 0, encryptionType = 0, ...texts } = popupData;
  const form = version === 3 ? snmpForm3 : snmpForm12;
  form.isSubmitted = true;
  const needed =
    version === 3
      ? [
          texts.user?.trim(),
          authentication === 0 || texts.password,
          encryptionType === 0 || texts.encryptionKey,
        ]
      : [texts.readCommunity?.trim(), texts.writeCommunity?.trim()];
  return form.isValid && needed.every(Boolean);
}
