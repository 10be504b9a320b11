const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;

function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}

/** "05": the seconds of a duration in milliseconds that its minutes leave over. */
function formatBySeconds(duration: number): string {
  return twoDigits(Math.floor((duration % minute) / second));
}

export function formatByMinutes(duration: number): string {
  return `${twoDigits(Math.floor((duration % hour) / minute))}:${formatBySeconds(duration)}`;
}

export function formatByHours(duration: number): string {
  return `${twoDigits(Math.floor(duration / hour))}:${formatByMinutes(duration)}`;
}

/** The shortest form that the whole duration fits into. */
export function formatterFor(duration: number): (timeLeft: number) => string {
  if (duration >= hour) return formatByHours;
  return duration < minute ? formatBySeconds : formatByMinutes;
}
