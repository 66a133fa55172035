const atom = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const email = new RegExp(
  String.raw`^(?:${atom}(?:\.${atom})*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$`,
);

const months = [
  ['Jan', 'January', 31],
  ['Feb', 'February', 29],
  ['Mar', 'March', 31],
  ['Apr', 'April', 30],
  ['May', 'May', 31],
  ['Jun', 'June', 30],
  ['Jul', 'July', 31],
  ['Aug', 'August', 31],
  ['Sep', 'September', 30],
  ['Oct', 'October', 31],
  ['Nov', 'November', 30],
  ['Dec', 'December', 31],
] as const;
const daysOfMonth = new Map<string, number>([
  ...months.flatMap(([short, long, days]) => [[short, days] as const, [long, days] as const]),
  ['Sept', 30],
]);

const isLeapYear = (year: number) => year % 4 === 0 && (year % 100 !== 0 || year % 400 === 0);

/** "29 Feb 2000": a day that exists, from the year 1600 on. */
const isDate = (text: string) => {
  const [, day = '', month = '', year = ''] = /^(\d{1,2}) ([A-Z][a-z]+) (\d{4})$/.exec(text) ?? [];
  const isMissingLeapDay =
    Number(day) === 29 && month.startsWith('Feb') && !isLeapYear(Number(year));
  return (
    Number(day) >= 1 &&
    Number(day) <= (daysOfMonth.get(month) ?? 0) &&
    Number(year) >= 1600 &&
    !isMissingLeapDay
  );
};

export const validations = {
  required: (value: unknown) => Boolean(value),
  email: (text: string) => email.test(text.toLowerCase()),
  number: (value: unknown) => /^[\d\s-]+$/.test(String(value)),
  minLength: (text = '', length = 0) => text.length >= length,
  maxLength: (text = '', length = 0) => text.length <= length,
  password: (text: string) =>
    text.replace(/[\r\n\u2028\u2029]/g, '').length >= 8 &&
    [/\d/, /[a-z]/, /[A-Z]/].every((kind) => kind.test(text)),
  ddMMMyyDate: (text = '') => isDate(text),
  /** The words for what was done to a listing, to be set in bold. A longer phrase comes first. */
  regexListingActions:
    /reactivated|reposted|extended|activated|โพสต์ใหม่|เปิดใช้งาน|diaktifkan kembali|diaktifkan|mem-posting ulang/g,
};
