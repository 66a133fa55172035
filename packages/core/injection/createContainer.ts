import 'reflect-metadata';
import { Container } from 'inversify';

export const createContainer = () => new Container({ autobind: true, defaultScope: 'Transient' });
