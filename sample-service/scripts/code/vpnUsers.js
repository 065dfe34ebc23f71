/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it let us see who is connected?
 */
function validate() {
  device.read('/vpn-users');
}

/**
 * @remote_procedure
 * @label Read the users
 * @documentation Who is connected and since when.
 */
function get_status() {
  const users = device.read('/vpn-users');
  show('Connected', users.length);
  if (users.length > 0) showTable('Users', users, { minutes: 'min', rate: 'b/s' });
}
