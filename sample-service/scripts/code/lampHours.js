/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it count its hours?
 */
function validate() {
  device.read('/hours');
}

/**
 * @remote_procedure
 * @label Read the hours
 * @documentation How long the lamp was on, and when it is due.
 */
function get_status() {
  const { hours } = device.read('/hours');
  show('Lamp hours', hours, 'h');
  show('Hours left', Math.max(0, parameters.lifetime - hours), 'h');
}
