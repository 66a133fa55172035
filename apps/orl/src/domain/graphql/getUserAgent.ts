/*
 * Builds the user agent text: version 1.2 and build 3 give "1.2.3" after the slash.
 */
import { Application } from '@orl/base/application/Application';
import { Platform } from 'react-native';

const { appName, version, build, OS } = Application;
/**
 * Whatever is not iOS is named Android.
 */
const system = Platform.select({ ios: 'iOS', default: 'Android' });

export const getUserAgent = () => `${appName}/${version}.${build} ${system}/${OS.version}`;
