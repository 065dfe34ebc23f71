/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it tell who is connected?
 */
function validate() {
  device.read('/radios');
}

/**
 * @remote_procedure
 * @label Read the radios
 * @documentation Clients and air time of each radio.
 */
function get_status() {
  const radios = device.read('/radios');
  show(
    'Clients',
    radios.reduce((sum, radio) => sum + radio.clients, 0),
  );
  showTable('Radios', radios, { air_time: '%' });
}
