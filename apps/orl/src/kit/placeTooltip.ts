const tooltipWidth = 304;
const halfArrow = 16;

/** Where a tooltip stands that points at an icon, and where its arrow, from its left edge. */
export function placeTooltip(iconCenter: number, windowWidth: number, margin = 30) {
  const furthest = windowWidth - tooltipWidth - margin;
  const left = Math.max(margin, Math.min(iconCenter - tooltipWidth / 2, furthest));
  return { left, arrow: iconCenter - left - halfArrow };
}
