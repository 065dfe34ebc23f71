/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it tell what passes through?
 */
function validate() {
  device.read('/line');
}

/**
 * @remote_procedure
 * @label Read the line
 * @documentation What comes in and goes out, and through which provider.
 */
function get_status() {
  const { provider, received, sent } = device.read('/line');
  show('Provider', provider);
  show('Received', received, 'b/s');
  show('Sent', sent, 'b/s');
}
