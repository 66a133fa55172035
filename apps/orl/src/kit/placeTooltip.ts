const tooltipWidth = 304;
const halfArrow = 16;

/** Where a tooltip stands that points at an icon, and where its arrow, from its left edge. */
export function placeTooltip(iconCenter: number, windowWidth: number, margin = 30) {
  const room = windowWidth - tooltipWidth;
  // The smallest phones would cut it behind the margin.
  const nearest = room < margin ? room / 2 : margin;
  const left = Math.max(nearest, Math.min(iconCenter - tooltipWidth / 2, room - margin));
  return { left, arrow: iconCenter - left - halfArrow };
}
