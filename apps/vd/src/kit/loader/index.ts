export { Loader, type LoaderProps, LoaderType } from './Loader';
