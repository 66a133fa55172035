import { Palette } from '@tessel/theme';
import { type AdProductFlag, GraphLegends } from '../constants';

export const LINE_COLOR = Palette.blue[50];

const PROMOTED_BAR_WIDTH = 10;
const ZIPPON_BAR_WIDTH = 2;

interface GraphMark {
  labelKey: string;
  color: string;
  /** Of what lasts for days. The rest is a point on the line. */
  barWidth?: number;
}

/** What the graph marks along its line, by the flag of its days. */
export const graphMarks: Record<AdProductFlag | 'priceChanged', GraphMark> = {
  promoted: {
    labelKey: 'graph_legend.promoted',
    color: Palette.gold[30],
    barWidth: PROMOTED_BAR_WIDTH,
  },
  featured: {
    labelKey: 'graph_legend.featured',
    color: Palette.teal[40],
    barWidth: PROMOTED_BAR_WIDTH,
  },
  lumeno: {
    labelKey: 'graph_legend.lumeno',
    color: Palette.blue[30],
    barWidth: PROMOTED_BAR_WIDTH,
  },
  zippon: {
    labelKey: 'graph_legend.zippon',
    color: Palette.purple[50],
    barWidth: ZIPPON_BAR_WIDTH,
  },
  zipponPro: {
    labelKey: 'graph_legend.zipponPro',
    color: Palette.purple[50],
    barWidth: ZIPPON_BAR_WIDTH,
  },
  repost: { labelKey: 'graph_legend.repost', color: Palette.gray[40] },
  boost: { labelKey: 'graph_legend.boost', color: Palette.green[50] },
  superboost: { labelKey: 'graph_legend.superboost', color: Palette.green[70] },
  [GraphLegends.PriceChanged]: {
    labelKey: 'graph_legend.priceChanged',
    color: Palette.orange[40],
  },
};

export type GraphMarkName = keyof typeof graphMarks;
export const graphMarkNames = Object.keys(graphMarks) as GraphMarkName[];
