/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it record, and may we see that?
 */
function validate() {
  device.read('/recording');
}

/**
 * @remote_procedure
 * @label Read the recording
 * @documentation Days that fit on the card, and gaps.
 */
function get_status() {
  const { isRecording, days, gaps } = device.read('/recording');
  show('Recording', isRecording ? 'Yes' : 'No');
  show('Days kept', days);
  show('Gaps since yesterday', gaps);
}
