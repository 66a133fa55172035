export { Container, ContainerModule, type ContainerModuleLoadOptions } from 'inversify';
export { createContainer } from './createContainer';
export { type AnyClass, all, injects, type Token } from './injects';
