export { MESSAGES, NoticeHost } from './NoticeHost';
export { type Notice, tell } from './tell';
export { useNoticesAbove } from './useNoticesAbove';
