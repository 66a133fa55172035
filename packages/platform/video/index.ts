export { Video, type VideoProps, type VideoStatus } from './Video';
