import { Platform } from 'react-native';
import { Application } from '../application';

const { appName, version, build, OS } = Application;
const system = Platform.select({ ios: 'iOS', default: 'Android' });

export const getUserAgent = () => `${appName}/${version}.${build} ${system}/${OS.version}`;
