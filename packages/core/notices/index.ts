export { announce } from './announce';
export { NoticeHost } from './NoticeHost';
export { type Notice, tell } from './tell';
