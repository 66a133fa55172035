import { CrashBoundary } from '@platform/crash-boundary';
import { Platform } from '@vd/base/theme/Platform';
import { widgetCalled } from './widgets';

export interface WidgetFactoryProps {
  /** The ids of the widgets from top to bottom. */
  layout?: readonly string[];
  widgets?: Readonly<Record<string, { layoutType?: string } | undefined>>;
}

/**
 * Draws what the server lays out, and leaves out what this version of the app does not know or
 * cannot draw.
 */
export const WidgetFactory = ({ layout = [], widgets = {} }: WidgetFactoryProps) =>
  layout.map((id) => {
    const widget = widgets[id];
    const Component = widgetCalled(Platform.Capitalize(widget?.layoutType ?? ''));
    return (
      Component && (
        <CrashBoundary key={id} fallback={() => null}>
          <Component {...widget} layoutName={id} />
        </CrashBoundary>
      )
    );
  });
