import dayjs from 'dayjs';

/** A moment as the services read it, in local time: "2024-03-05T09:07:02+08:00". */
export const toRFC3339 = (date: Date) => dayjs(date).format('YYYY-MM-DDTHH:mm:ssZ');
