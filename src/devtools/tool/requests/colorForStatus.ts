/** The background colour for a status code; none while the request is open. */
export function colorForStatus(status?: number) {
  if (!status || status < 200) return undefined;
  if (status < 400) return '#229922';
  return status < 500 ? '#c82' : '#C33';
}
