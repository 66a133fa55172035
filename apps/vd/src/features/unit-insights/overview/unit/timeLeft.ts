const day = 86_400_000;

/** The days until a date, or its years and months when it is further away. */
export function calculateTimeLeft(date: string) {
  const now = new Date();
  const end = new Date(date);
  const days = Math.max(0, Math.ceil((end.getTime() - now.getTime()) / day));
  if (!days || days < 30) return { years: 0, months: 0, days: days || 0 };

  const isMonthBegun = end.getDate() < now.getDate();
  const total =
    12 * (end.getFullYear() - now.getFullYear()) +
    end.getMonth() -
    now.getMonth() -
    Number(isMonthBegun);
  // The 1st to the 31st is no month yet, but some time all the same.
  if (total <= 0) return { years: 0, months: 0, days };
  return { years: Math.floor(total / 12), months: total % 12, days: 0 };
}

export type TimeLeft = ReturnType<typeof calculateTimeLeft>;
