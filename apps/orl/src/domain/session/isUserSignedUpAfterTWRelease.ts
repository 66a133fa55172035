import type { User } from './useUser';

const TWReleaseDate = {
  date: '2024-12-09 00:00:00.000000',
  timezone: 'Asia/Malaysia',
  timezone_type: 3,
};

/** Who joined later has never known the app without Trendwell. */
export const isUserSignedUpAfterTWRelease = (user?: Pick<User, 'createdDate'>) =>
  !!user?.createdDate && user.createdDate > TWReleaseDate.date;
