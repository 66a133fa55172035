import { askSandbox } from '@platform/sandbox';
import { createSegmentClient } from './createSegmentClient';

export const segmentClient = createSegmentClient((event) =>
  askSandbox('analytics', '/events', event),
);
