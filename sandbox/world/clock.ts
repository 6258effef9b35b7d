const clock = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Asia/Kolkata',
  day: '2-digit',
  month: 'short',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
  hour12: true,
});
const partsOf = (moment: number) =>
  Object.fromEntries(clock.formatToParts(moment).map(({ type, value }) => [type, value]));

/** The date in India, as users read it: "05 Jan 2026". */
export function dateOf(moment: number): string {
  const { day, month = '', year } = partsOf(moment);
  // some systems write "Sept"
  return `${day} ${month.slice(0, 3)} ${year}`;
}

/** The date and time in India: "05 Jan 2026, 12:05 am". */
export function timeOf(moment: number): string {
  const { hour, minute, dayPeriod = '' } = partsOf(moment);
  return `${dateOf(moment)}, ${hour === '00' ? '12' : hour}:${minute} ${dayPeriod.toLowerCase()}`;
}
