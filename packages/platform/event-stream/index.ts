export { type EventStream, type EventStreamRequest, openEventStream } from './openEventStream';
