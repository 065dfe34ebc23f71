/** Somebody doesn't want to accept what is in force. */
export class AgreementRefused extends Error {}
