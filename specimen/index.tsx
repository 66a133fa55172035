/// <reference types="expo/types/metro-require" />
import '@expo/metro-runtime';
import { loadFonts } from '@tessel/theme';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { SpecimenPage } from './SpecimenPage';

const modules = require.context('../packages/design-system', true, /\.specimen\.tsx$/);

const families = modules.keys().map((path: string) => ({
  name: path.replace(/^.*\/|\.specimen\.tsx$/g, ''),
  specimens: Object.entries<ComponentType>(modules(path)),
}));

void loadFonts().then(() => registerRootComponent(() => <SpecimenPage families={families} />));
