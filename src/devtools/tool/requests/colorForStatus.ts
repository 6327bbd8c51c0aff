/** The colour of a status code's badge; there is none for what is still to come. */
export function colorForStatus(status?: number) {
  if (!status || status < 200) return undefined;
  if (status < 400) return '#229922';
  return status < 500 ? '#c82' : '#C33';
}
