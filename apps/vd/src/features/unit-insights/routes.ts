export const UNIT_INSIGHTS = 'UnitInsights';
