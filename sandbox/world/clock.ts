const clock = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Asia/Kolkata',
  day: '2-digit',
  month: 'short',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
  hour12: true,
});
function partsOf(moment: number) {
  const parts = clock.formatToParts(moment).map(({ type, value }) => [type, value]);
  const { day, month, year, hour, minute, dayPeriod } = Object.fromEntries(parts);
  return {
    // some systems write "Sept"
    day: `${day} ${month.slice(0, 3)}`,
    year,
    time: `${hour === '00' ? '12' : hour}:${minute} ${dayPeriod}`,
  };
}

/** The day in India, as all pages write it: "05 Jan 26". */
export function dateOf(moment: number): string {
  const { day, year } = partsOf(moment);
  return `${day} ${year.slice(-2)}`;
}

/** The day and time in India: "05 Jan 26, 12:05 AM". */
export const timeOf = (moment: number) => `${dateOf(moment)}, ${partsOf(moment).time.toUpperCase()}`;

/** The same as the services for stocks and funds send it: "05 Jan 2026, 12:05 am". */
export function timestampOf(moment: number): string {
  const { day, year, time } = partsOf(moment);
  return `${day} ${year}, ${time.toLowerCase()}`;
}
