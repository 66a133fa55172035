import { CrashBoundary } from '@platform/crash-boundary';
import * as components from '@vd/app/home/widgets';
import { Platform } from '@vd/base/theme/Platform';
import type { ComponentType } from 'react';

export interface WidgetFactoryProps {
  /** The ids of the widgets from top to bottom. */
  layout?: readonly string[];
  widgets?: Readonly<Record<string, { layoutType?: string } | undefined>>;
}

/** A server may name anything. */
function componentFor(layoutType = ''): ComponentType<object> | undefined {
  const name = Platform.Capitalize(layoutType);
  return Object.hasOwn(components, name) ? Reflect.get(components, name) : undefined;
}

/**
 * Draws what the server lays out, and leaves out what this version of the app does not know or
 * cannot draw.
 */
export const WidgetFactory = ({ layout = [], widgets = {} }: WidgetFactoryProps) =>
  layout.map((id) => {
    const widget = widgets[id];
    const Component = componentFor(widget?.layoutType);
    return (
      Component && (
        <CrashBoundary key={id} fallback={() => null}>
          <Component {...widget} />
        </CrashBoundary>
      )
    );
  });
