/** Attaches a compound component's parts, so that they are reached as `Button.Text`. */
export function withStaticProperties<Component extends object, Parts extends object>(
  component: Component,
  parts: Parts,
): Component & Parts {
  return Object.assign(component, parts);
}
