/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it tell its supplies?
 */
function validate() {
  device.read('/supplies');
}

/**
 * @remote_procedure
 * @label Read the supplies
 * @documentation Toner, drum and paper, and how much was printed.
 */
function get_status() {
  const { supplies, trays, pages } = device.read('/supplies');
  for (const { name, left } of supplies) {
    show(name, left, '%');
    if (left < parameters.warn_below) console.warn(`${name} is down to ${left} %`);
  }
  show('Pages printed', pages);
  showTable('Paper', trays);
}
