import { useContext } from 'react';
import { segmentAnalyticsContext } from './segmentAnalyticsContext';

export const useSegment = () => useContext(segmentAnalyticsContext);
