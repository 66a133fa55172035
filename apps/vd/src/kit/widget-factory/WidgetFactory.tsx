import * as shellKit from '@vd/kit/shellKit';
import { Platform } from '@vd/shell/theme';
import type { ComponentType } from 'react';

export interface Widget {
  layoutType?: string;
  [field: string]: unknown;
}

export interface WidgetFactoryProps {
  /** The ids of the widgets from top to bottom. */
  layout?: readonly string[];
  widgets?: Readonly<Record<string, Widget | undefined>>;
}

const isComponent = (member: unknown): member is ComponentType<Widget> =>
  typeof member === 'function' || (Object(member) === member && '$$typeof' in Object(member));

/** The kit also lists tables and styles, and a server may name anything. */
function componentFor(layoutType = '') {
  const name = Platform.Capitalize(layoutType);
  const member: unknown = Object.hasOwn(shellKit, name) && Reflect.get(shellKit, name);
  return isComponent(member) ? member : undefined;
}

/** Draws what the server lays out, and leaves out what this version of the app does not know. */
export const WidgetFactory = ({ layout = [], widgets = {} }: WidgetFactoryProps) =>
  layout.map((id) => {
    const widget = widgets[id];
    const Component = componentFor(widget?.layoutType);
    return Component && <Component key={id} {...widget} />;
  });
