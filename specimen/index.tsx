/// <reference types="expo/types/metro-require" />
import '@expo/metro-runtime';
import { loadFonts } from '@tessel/theme';
import { registerRootComponent } from 'expo';
import { type ComponentType, Suspense, use } from 'react';
import { readSettings } from '../settings/readSettings';
import { SpecimenPage } from './SpecimenPage';

// Some controls of the core read them as soon as they load.
globalThis.deskoraSettings = readSettings({});

const families = [
  require.context('.', false, /\.specimen\.tsx$/),
  require.context('../packages', true, /\.specimen\.tsx$/),
  require.context('../apps/vd/src/kit', true, /\.specimen\.tsx$/),
  require.context('../apps/vd/src/domain', true, /\.specimen\.tsx$/),
  require.context('../apps/vd/src/features', true, /\.specimen\.tsx$/),
  require.context('../apps/orl/src/kit', true, /\.specimen\.tsx$/),
  require.context('../feature', true, /\.specimen\.tsx$/),
].flatMap((modules) =>
  modules.keys().map((path: string) => ({
    path,
    name: path.replace(/^.*\/|\.specimen\.tsx$/g, ''),
    specimens: Object.entries<ComponentType>(modules(path)),
  })),
);

const fonts = loadFonts();

function Specimens() {
  use(fonts);
  return <SpecimenPage families={families} />;
}

registerRootComponent(() => (
  <Suspense>
    <Specimens />
  </Suspense>
));
