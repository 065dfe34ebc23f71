const DAY = 24 * 60 * 60 * 1000;

/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it have a web page with a certificate?
 */
function validate() {
  device.read('/certificate');
}

/**
 * @remote_procedure
 * @label Read the certificate
 * @documentation Days until the certificate of the web page ends.
 */
function get_status() {
  const { issuer, ends } = device.read('/certificate');
  const days = Math.floor((Date.parse(ends) - Date.now()) / DAY);
  show('Days left', days);
  show('Issued by', issuer);
  if (days < 14) console.warn(`The certificate ends in ${days} days`);
}
