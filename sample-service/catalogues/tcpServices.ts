/**
 * Lists services with the port each normally uses. The ids are written out instead of taken from
 * the position, so a row can move without changing its id. The custom service has port 0, as its
 * port is left to the user.
 */
const service = (id: number, name: string, default_port: number, description: string) => ({
  id,
  name,
  default_port,
  description,
});

/** What a TCP sensor can watch. */
export const TCP_SERVICES = [
  service(1, 'custom', 0, 'Any service on a port of your choice'),
  service(2, 'HTTP', 80, 'Web server'),
  service(3, 'HTTPS', 443, 'Secure web server'),
  service(4, 'SSH', 22, 'Secure shell'),
  service(5, 'FTP', 21, 'File transfer'),
  service(6, 'SMTP', 25, 'Outgoing mail'),
  service(7, 'IMAPS', 993, 'Secure mailbox access'),
  service(8, 'DNS', 53, 'Name resolution'),
  service(9, 'SMB', 445, 'Windows file sharing'),
  service(10, 'RDP', 3389, 'Remote desktop'),
  service(11, 'VNC', 5900, 'Remote screen'),
  service(12, 'MySQL', 3306, 'Database'),
  service(13, 'PostgreSQL', 5432, 'Database'),
  service(14, 'RTSP', 554, 'Camera stream'),
  service(15, 'SIP', 5060, 'Internet telephony'),
  service(16, 'MQTT', 1883, 'Messages between devices'),
];
