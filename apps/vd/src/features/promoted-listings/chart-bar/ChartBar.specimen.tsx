import dayjs from 'dayjs';
import { PromoteChartBar } from './PromoteChartBar';

const day = (offset: number) => dayjs().add(offset, 'day').format('YYYY-MM-DD');
const entries = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    daySequenceNumber: index + 1,
    value: Math.round(60 + 50 * Math.sin(index)),
  }));

export const RunningCampaign = () => (
  <PromoteChartBar data={entries(9)} startDate={day(-8)} endDate={day(4)} thresholdValue={80} />
);
export const ThirtyDays = () => (
  <PromoteChartBar
    data={entries(30)}
    startDate={day(-40)}
    endDate={day(-11)}
    thresholdValue={150}
  />
);
export const OneDay = () => (
  <PromoteChartBar data={entries(1)} startDate={day(0)} endDate={day(0)} />
);
export const Empty = () => (
  <PromoteChartBar startDate={day(0)} endDate={day(5)} noData="Your campaign has not started" />
);
